// Copies the game's fonts into content/fonts, each with its licence beside it.
import { copyFileSync, mkdirSync } from 'node:fs';

/**
 * This path and the node_modules one below are taken from the working directory, so the script has
 * to be started in its own folder.
 */
const target = '../../content/fonts';
/**
 * Package, weight folder and file name: the fourth row is read from
 * rubik/700Bold/Rubik_700Bold.ttf.
 */
const fonts = [
  ['lilita-one', '400Regular', 'LilitaOne_400Regular'],
  ['baloo-2', '800ExtraBold', 'Baloo2_800ExtraBold'],
  ['rubik', '900Black', 'Rubik_900Black'],
  ['rubik', '700Bold', 'Rubik_700Bold'],
  ['baloo-bhaijaan-2', '800ExtraBold', 'BalooBhaijaan2_800ExtraBold'],
  ['mitr', '700Bold', 'Mitr_700Bold'],
  ['mitr', '600SemiBold', 'Mitr_600SemiBold'],
  ['jua', '400Regular', 'Jua_400Regular'],
  ['m-plus-rounded-1c', '900Black', 'MPLUSRounded1c_900Black'],
  ['noto-sans-sc', '900Black', 'NotoSansSC_900Black'],
  ['noto-sans-tc', '900Black', 'NotoSansTC_900Black'],
  ['noto-emoji', '700Bold', 'NotoEmoji_700Bold'],
];

mkdirSync(target, { recursive: true });
for (const [name, weight, file] of fonts) {
  const folder = `node_modules/@expo-google-fonts/${name}`;
  copyFileSync(`${folder}/${weight}/${file}.ttf`, `${target}/${file}.ttf`);
  // Named after the font file, so both weights of rubik get a licence of their own. A missing file
  // throws and ends the run.
  copyFileSync(`${folder}/LICENSE_FONT`, `${target}/${file}.licence.txt`);
}

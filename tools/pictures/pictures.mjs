// Makes content/pictures from the files in lists/, one for each feature.
// A line names a picture; "large" after it adds the one for use above 230 units.
// Things: ready-made, 256 pixels wide. ThingsLarge: baked from the vector picture of the same name, 640 pixels wide.
// ThingsLarge/solid.tsv tells where each large picture is opaque, so that it can stand with its foot on the ground.
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import emojis from 'unicode-emoji-json/data-by-emoji.json' with { type: 'json' };
import sharp from 'sharp';

const source = 'node_modules/@lobehub/fluent-emoji-3d/assets';
const vectors = JSON.parse(readFileSync('node_modules/@iconify-json/fluent-emoji/icons.json', 'utf8'));
const small = '../../content/pictures/Things', large = '../../content/pictures/ThingsLarge';
const smallWidth = 256, largeWidth = 640, solidAlpha = 60;
const skinTones = { 'medium-light': '1f3fc', 'medium-dark': '1f3fe', light: '1f3fb', medium: '1f3fd', dark: '1f3ff' };

/** Shapes that don't belong here, by how their outlines begin: the parasol's square of sand, the tent's own moon, the bag's dollar. */
const leftOut = {
  'umbrella-on-ground': ['M5.01 29.938', 'M7.79 28.31'], tent: ['M28.662 12.995'], 'money-bag': ['M16.8 14.258', 'M17 14.156'],
};

/** What comes in their place: the letter on the game's coins, and a belly in the dog's own colour, which was a pink plank. */
const letter = (y, colour) => `<path d="M12.2 ${y}l4.1 7.4l4.1-7.4" stroke="${colour}" />`;
const added = {
  'money-bag': `<g fill="none" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round">
    ${letter(16.7, '#FFDC66')}${letter(16.2, '#A6582C')}${letter(16.4, '#7E5053')}</g>`,
  dog: `<linearGradient id="belly" x2="0" y2="1"><stop stop-color="#FDA878" /><stop offset="1" stop-color="#E88459" /></linearGradient>
    <path fill="url(#belly)" d="M20.81 20.48c0-1.1-.6-1.85-1.6-1.85h-7.45v2.55a.5.5 0 0 1 .55-.5h6.34a5.1 5.1 0 0 0 1.8-.33c.13-.05.28 0 .36.13" />`,
};

const codes = Object.fromEntries(Object.entries(emojis).map(([emoji, { name }]) => [
  name.toLowerCase().normalize('NFD').replace(/[^a-z0-9 -]/g, '').replace(/ +/g, '-'),
  [...emoji].map(letter => letter.codePointAt(0).toString(16)),
]));

/** The ready-made file: code points with the skin tone after the first, with or without the mark of a coloured picture. */
function smallFile(name) {
  let code = codes[name];
  const tone = Object.keys(skinTones).find(tone => !code && name.endsWith(`-${tone}`));
  if (tone) {
    const [person, ...rest] = codes[name.slice(0, -tone.length - 1)] ?? [];
    code = [person, skinTones[tone], ...rest.filter((part, i) => i > 0 || part !== 'fe0f')];
  }
  const full = code?.join('-');
  return [full, `${full}-fe0f`, full?.replaceAll('-fe0f', '')].map(file => `${source}/${file}.webp`).find(existsSync);
}

function render(name, width) {
  const vector = vectors.icons[name] ?? vectors.icons[vectors.aliases[name]?.parent];
  if (!vector) throw new Error(`There is no vector picture "${name}".`);
  const body = vector.body.replace(/<path [^>]*>/g, path => leftOut[name]?.some(start => path.includes(` d="${start}`)) ? '' : path);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 32 32">${body}${added[name] ?? ''}</svg>`;
  return new Resvg(svg, { fitTo: { mode: 'width', value: width } }).render();
}

const save = (picture, file) => sharp(picture.asPng()).webp({ quality: 86, alphaQuality: 90, effort: 6 }).toFile(file);

async function bakeLarge(name) {
  const picture = render(name, largeWidth);
  await save(picture, `${large}/${name}.webp`);
  return [name, ...solidPart(picture.pixels)].join('\t');
}

/** Left, top, right and bottom of what is opaque, in shares of the width. */
function solidPart(pixels) {
  let left = largeWidth, top = largeWidth, right = 0, bottom = 0;
  for (let y = 0; y < largeWidth; y++) {
    for (let x = 0; x < largeWidth; x++) {
      if (pixels[(y * largeWidth + x) * 4 + 3] <= solidAlpha) continue;
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y + 1);
    }
  }
  return [left, top, right, bottom].map(edge => (edge / largeWidth).toFixed(3));
}

const lines = readdirSync('lists').flatMap(list => readFileSync(`lists/${list}`, 'utf8').split('\n')).filter(Boolean).map(line => line.split(' '));
const wanted = new Set(lines.map(([name]) => name).sort());
const wantedLarge = new Set(lines.filter(([, size]) => size === 'large').map(([name]) => name).sort());
const unknown = [...wanted].filter(name => !smallFile(name));
if (unknown.length) throw new Error(`There are no such pictures: ${unknown.join(', ')}.`);

// baking takes long: what is there stays
const solidFile = `${large}/solid.tsv`;
const known = new Map((existsSync(solidFile) ? readFileSync(solidFile, 'utf8').split('\n') : []).map(line => [line.split('\t')[0], line]));
for (const [folder, names] of [[small, wanted], [large, wantedLarge]]) {
  mkdirSync(folder, { recursive: true });
  for (const file of readdirSync(folder)) if (file.endsWith('.webp') && !names.has(file.slice(0, -'.webp'.length))) rmSync(`${folder}/${file}`);
}

// the ready-made files mix up the skin tones: somebody who is also shown large would be two different people
const isPerson = name => wantedLarge.has(name) && Object.keys(skinTones).some(tone => name.endsWith(`-${tone}`));
for (const name of wanted) {
  if (!isPerson(name) && !added[name]) writeFileSync(`${small}/${name}.webp`, readFileSync(smallFile(name)));
  else if (!existsSync(`${small}/${name}.webp`)) await save(render(name, smallWidth), `${small}/${name}.webp`);
}
const solid = [];
for (const name of wantedLarge) solid.push(known.has(name) && existsSync(`${large}/${name}.webp`) ? known.get(name) : await bakeLarge(name));
writeFileSync(solidFile, solid.join('\n') + '\n');

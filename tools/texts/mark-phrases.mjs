// Marks in our Japanese and Thai texts where a line may end: with a space of no width between phrases.
// Run it after changing such a text: npm ci && npm run phrases. It gives the same marks each time.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { loadDefaultJapaneseParser, loadDefaultThaiParser } from 'budoux';

const mark = '\u200B';
// the parser never parts a name made of two loan words, or of a loan word and another, which is too long for a narrow box
const seams = /(?<=[ァ-ー]{4})(?=セット|パック|オファー|ボックス|\p{Script=Han}{2})|(?<=\p{Script=Han}{2})(?=[ァ-ー]{4})/gu;
// `whole` are words of ours that both the parser and the dictionary would tear apart
const languages = [
  {
    folder: 'ja', parser: loadDefaultJapaneseParser(), run: /(?:[\u3040-\u30FF\u3400-\u9FFF々]|\{\d\}){4,}/g,
    whole: /つるはし|もらおう|雪遊び|どうぶつ|ふたご|お待ちどおさま|もう片方|手に入れ/g,
  },
  {
    folder: 'th', parser: loadDefaultThaiParser(), run: /[\u0E01-\u0E4E]{4,}/g,
    whole: new RegExp(
      'แจสเปอร์|ของขวัญ|น้ำแข็ง|อีกครั้ง|เส้นชัย|ความคืบหน้า|เก็บเกี่ยว|คู่แข่ง|คัพเค้ก|เดินทาง|พรุ่งนี้|วันนี้|ตอนนี้|ที่นี่|ต่อไป|ถัดไป|'
      + 'ของเล่น|พื้นหลัง|ตัวช่วย|ห้องสมุด|ผ้าพันคอ|กับดัก|กลางคืน|มื้อเที่ยง|มื้อเย็น|คุณยาย|สี่สิบ|เหมือนกัน|ติดต่อกัน|ติดกัน|ค่าสมัคร|วงล้อ|ตื่นทอง', 'g'),
  },
];

function phrases({ folder, parser, whole }, source) {
  const text = source.replace(/\{\d\}/g, '100'); // a value reads as a number of the same length
  const words = new Intl.Segmenter(folder, { granularity: 'word' }).segment(text);
  const ours = [...text.matchAll(whole)];
  const tearsWord = place =>
    words.containing(place).index < place || ours.some(word => word.index < place && place < word.index + word[0].length);

  const found = [];
  let place = 0;
  for (const phrase of parser.parse(text)) {
    // a phrase of one letter is a doubt, not a phrase
    if (found.length && (phrase.length < 2 || found.at(-1).length < 2 || tearsWord(place))) found.push(found.pop() + phrase);
    else found.push(phrase);
    place += phrase.length;
  }
  place = 0;
  return found.map(phrase => source.slice(place, place += phrase.length).replace(seams, mark)).join(mark);
}

for (const language of languages) {
  const { folder, run } = language;
  for (const file of readdirSync(folder).filter(name => name.endsWith('.tsv'))) {
    const path = `${folder}/${file}`;
    const lines = readFileSync(path, 'utf8').replaceAll(mark, '').split('\n');
    const marked = lines.map(line => {
      const tab = line.indexOf('\t');
      return tab < 0 ? line : line.slice(0, tab) + line.slice(tab).replace(run, text => phrases(language, text));
    });
    writeFileSync(path, marked.join('\n'));
  }
}

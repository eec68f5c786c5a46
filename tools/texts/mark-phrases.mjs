// Marks in our Japanese and Thai texts where a line may end: with a space of no width between phrases.
// Run it after changing such a text: npm ci && npm run phrases. It gives the same marks each time.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { loadDefaultJapaneseParser, loadDefaultThaiParser } from 'budoux';

const mark = '\u200B';
const languages = [
  { folder: 'ja', parser: loadDefaultJapaneseParser(), run: /[\u3040-\u30FF\u3400-\u9FFF々]{4,}/g },
  { folder: 'th', parser: loadDefaultThaiParser(), run: /[\u0E01-\u0E4E]{4,}/g },
];

// a phrase of one letter is a doubt, not a phrase
function phrases(parser, text) {
  const found = [];
  for (const phrase of parser.parse(text)) {
    if (found.length && (phrase.length < 2 || found.at(-1).length < 2)) found.push(found.pop() + phrase);
    else found.push(phrase);
  }
  return found.join(mark);
}

for (const { folder, parser, run } of languages) {
  for (const file of readdirSync(folder).filter(name => name.endsWith('.tsv'))) {
    const path = `${folder}/${file}`;
    const lines = readFileSync(path, 'utf8').replaceAll(mark, '').split('\n');
    const marked = lines.map(line => {
      const tab = line.indexOf('\t');
      return tab < 0 ? line : line.slice(0, tab) + line.slice(tab).replace(run, text => phrases(parser, text));
    });
    writeFileSync(path, marked.join('\n'));
  }
}

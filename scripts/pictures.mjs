// Converts the SVG files in art/ to PNG at three times their size, for high-density screens.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';

const from = new URL('../art/', import.meta.url);
const to = new URL('../src/assets/images/', import.meta.url);

mkdirSync(to, { recursive: true });
for (const file of readdirSync(from).filter(name => name.endsWith('.svg'))) {
  const picture = new Resvg(readFileSync(new URL(file, from), 'utf8'), { fitTo: { mode: 'zoom', value: 3 } });
  writeFileSync(new URL(file.replace('.svg', '.png'), to), picture.render().asPng());
}

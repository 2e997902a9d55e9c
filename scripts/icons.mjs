// Generates the icon files. A table `NAME.icons.json` maps icon names to icons of the Phosphor set ("x", or "x bold"
// with a weight). The generated file `NAME.ts` next to it contains only path data.
// Usage: node scripts/icons.mjs [table …]. Without a table, generates all of them.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const assets = join(root, 'node_modules/@phosphor-icons/core/assets');
const tableEnding = '.icons.json';

for (const table of process.argv.length > 2 ? process.argv.slice(2) : findTables()) {
  const icons = JSON.parse(readFileSync(table, 'utf8'));
  const target = table.replace(tableEnding, '.ts');
  writeFileSync(target, createGlyphFile(basename(table, tableEnding), icons));
  console.log(`${target}: ${Object.keys(icons).length} icons`);
}

function findTables() {
  return ['packages', 'src'].flatMap(folder =>
    readdirSync(join(root, folder), { recursive: true })
      .filter(file => file.endsWith(tableEnding) && !file.includes('node_modules'))
      .map(file => join(root, folder, file)),
  );
}

function createGlyphFile(setName, icons) {
  const constants = new Map([...new Set(Object.values(icons))].sort().map(icon => [icon, getConstantName(icon)]));
  const paths = [...constants].map(([icon, constant]) => {
    const path = `'${readPath(icon)}';`;
    const line = `const ${constant} = ${path}`;
    return line.length > 120 ? `const ${constant} =\n  ${path}` : line;
  });
  const entries = Object.entries(icons).map(([name, icon]) => {
    const key = /^[a-z_]\w*$/i.test(name) ? name : `'${name}'`;
    return `  ${key}: ${constants.get(icon)},`;
  });
  return [
    '// Written by scripts/icons.mjs; change the table beside this file instead.',
    ...paths,
    '',
    `export const ${setName} = {`,
    ...entries,
    '};',
    '',
  ].join('\n');
}

function getConstantName(icon) {
  return icon.replace(/[- ](\w)/g, (_, letter) => letter.toUpperCase());
}

function readPath(icon) {
  const [name, weight = 'regular'] = icon.split(' ');
  const file = weight === 'regular' ? `${name}.svg` : `${name}-${weight}.svg`;
  const paths = [...readFileSync(join(assets, weight, file), 'utf8').matchAll(/ d="([^"]+)"/g)];
  if (paths.length !== 1) throw new Error(`${file} has ${paths.length} paths, not one`);
  return roundPath(paths[0][1]);
}

/** Rounds coordinates to one decimal. The icons are 256 units wide, so the difference isn't visible on any screen. */
function roundPath(path) {
  const tokens = path.match(/[a-z]|-?(?:\d+\.?\d*|\.\d+)/gi);
  let text = '';
  for (const token of tokens) {
    const isNumber = /\d/.test(token);
    const rounded = isNumber ? String(Math.round(Number(token) * 10) / 10).replace(/^(-?)0\./, '$1.') : token;
    const needsGap = isNumber && /\d$/.test(text) && !rounded.startsWith('-');
    text += (needsGap ? ' ' : '') + rounded;
  }
  return text;
}

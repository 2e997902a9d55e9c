// Writes the glyph files of the icon sets. A table `NAME.icons.json` maps our names to icons of the Phosphor family
// ("x", or with a weight "x bold") and becomes `NAME.ts` beside it, holding nothing but path data.
// Usage: node scripts/icons.mjs [table …]; without a table, all of them.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const assets = join(root, 'node_modules/@phosphor-icons/core/assets');
const tableEnding = '.icons.json';

for (const table of process.argv.length > 2 ? process.argv.slice(2) : findTables()) {
  const icons = JSON.parse(readFileSync(table, 'utf8'));
  const target = table.replace(tableEnding, '.ts');
  writeFileSync(target, glyphFile(basename(table, tableEnding), icons));
  console.log(`${target}: ${Object.keys(icons).length} icons`);
}

function findTables() {
  return ['packages', 'src'].flatMap(folder =>
    readdirSync(join(root, folder), { recursive: true })
      .filter(file => file.endsWith(tableEnding) && !file.includes('node_modules'))
      .map(file => join(root, folder, file)),
  );
}

function glyphFile(setName, icons) {
  const constants = new Map([...new Set(Object.values(icons))].sort().map(icon => [icon, constantName(icon)]));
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

function constantName(icon) {
  return icon.replace(/[- ](\w)/g, (_, letter) => letter.toUpperCase());
}

function readPath(icon) {
  const [name, weight = 'regular'] = icon.split(' ');
  const file = weight === 'regular' ? `${name}.svg` : `${name}-${weight}.svg`;
  const paths = [...readFileSync(join(assets, weight, file), 'utf8').matchAll(/ d="([^"]+)"/g)];
  if (paths.length !== 1) throw new Error(`${file} has ${paths.length} paths, not one`);
  return roundPath(paths[0][1]);
}

/** A tenth of the 256 wide box is finer than any screen shows. */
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

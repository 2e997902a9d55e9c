import type { Drawn } from './views';

const { Buffer } = require('node:buffer');
const { mkdirSync, writeFileSync } = require('node:fs');

/** What `npm run screens` draws by; the rest of a view's properties can't be written down. */
const names = [
  ...['style', 'contentContainerStyle', 'source', 'horizontal', 'numberOfLines', 'multiline', 'value', 'placeholder'],
  ...['placeholderTextColor', 'secureTextEntry', 'aria-hidden', 'activityState', 'initialPage', 'transparent', 'type'],
  ...['hidden', 'backgroundColor', 'title', 'resizeMode'],
];

async function toPlain(node: Drawn | string): Promise<Drawn | string> {
  if (typeof node === 'string') return node;
  const read = node.type.startsWith('RNSVG') ? Object.keys(node.props) : names;
  const props = Object.fromEntries(read.map(name => [name, node.props[name]]));
  if (node.type === 'Image') props.source = await toData(node.props.source);
  return { type: node.type, props, children: await Promise.all((node.children ?? []).map(toPlain)) };
}

/** A picture of the sandbox's goes along: that ends with the tests. */
async function toData(source: unknown) {
  const [picture] = [source].flat() as { uri?: string }[];
  if (!picture?.uri?.startsWith('http')) return picture;
  const response = await fetch(picture.uri);
  const bytes = Buffer.from(await response.arrayBuffer());
  return { uri: `data:${response.headers.get('Content-Type')};base64,${bytes.toString('base64')}` };
}

/** Writes what is drawn to a file, from which a browser can draw it. */
export async function keepScreen(folder: string, name: string, drawn: Drawn[]) {
  mkdirSync(folder, { recursive: true });
  writeFileSync(`${folder}/${name}.json`, JSON.stringify(await Promise.all(drawn.map(toPlain))));
}

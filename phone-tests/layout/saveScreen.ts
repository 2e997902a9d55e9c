import type { RenderedNode } from './views';

const { Buffer } = require('node:buffer');
const { mkdirSync, writeFileSync } = require('node:fs');

/** Props that `npm run screens` needs to render a view. The other props can't be saved as JSON. */
const savedProps = [
  ...['style', 'contentContainerStyle', 'source', 'horizontal', 'numberOfLines', 'multiline', 'value', 'placeholder'],
  ...['placeholderTextColor', 'secureTextEntry', 'aria-hidden', 'activityState', 'initialPage', 'transparent', 'type'],
  ...['hidden', 'backgroundColor', 'title', 'resizeMode'],
];

async function toSerializable(node: RenderedNode | string): Promise<RenderedNode | string> {
  if (typeof node === 'string') return node;
  const read = node.type.startsWith('RNSVG') ? Object.keys(node.props) : savedProps;
  const props = Object.fromEntries(read.map(name => [name, node.props[name]]));
  if (node.type === 'Image') props.source = await embedImage(node.props.source);
  return { type: node.type, props, children: await Promise.all((node.children ?? []).map(toSerializable)) };
}

/** Embeds images from the sandbox, because the sandbox stops after the tests. */
async function embedImage(source: unknown) {
  const [picture] = [source].flat() as { uri?: string }[];
  if (!picture?.uri?.startsWith('http')) return picture;
  const response = await fetch(picture.uri);
  const bytes = Buffer.from(await response.arrayBuffer());
  return { uri: `data:${response.headers.get('Content-Type')};base64,${bytes.toString('base64')}` };
}

/** Saves a rendered screen as JSON, from which a browser can render it again. */
export async function saveScreen(folder: string, name: string, rendered: RenderedNode[]) {
  mkdirSync(folder, { recursive: true });
  writeFileSync(`${folder}/${name}.json`, JSON.stringify(await Promise.all(rendered.map(toSerializable))));
}

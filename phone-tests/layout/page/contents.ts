import { type Drawn, flatten } from '../views';
import { giveStyle } from './browserStyle';

const ofTexts = /^(color|font|lineHeight|letterSpacing|textAlign$|textDecoration)/;

function write(element: HTMLElement, { type, props, children }: Drawn) {
  const style = Object.entries(flatten(props.style)).filter(([name]) => ofTexts.test(name));
  giveStyle(element, Object.fromEntries(style));
  if (type === 'TextInput') {
    const { value, secureTextEntry, placeholder, placeholderTextColor } = props;
    element.append(String((secureTextEntry ? String(value).replace(/./g, '•') : value) || placeholder || ''));
    if (!value) element.style.color = String(placeholderTextColor);
  }
  for (const child of children ?? []) {
    if (typeof child === 'string') element.append(child);
    else write(element.appendChild(document.createElement('span')), child);
  }
  // An empty text is a line high.
  if (!element.textContent) element.append('\u200b');
}

export function toParagraph(text: Drawn) {
  const paragraph = document.createElement('p');
  const { multiline, numberOfLines } = text.props;
  const isLine = text.type === 'TextInput' && !multiline;
  paragraph.className = isLine || numberOfLines ? 'short' : '';
  paragraph.style.webkitLineClamp = String(numberOfLines || 1);
  write(paragraph, text);
  return paragraph;
}

const ofShapes = /^(d|[cr]?[xy]|[xy][12]|r|width|height)$/;

export function toSvg({ props, children }: Drawn) {
  const { minX, minY, vbWidth, vbHeight } = props;
  const shapes = (children ?? []).map(toShape).join('');
  return `<svg viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}">${shapes}</svg>`;
}

function toShape(shape: Drawn | string): string {
  if (typeof shape === 'string') return shape;
  const { type, props, children } = shape;
  const tag = type === 'RNSVGGroup' ? 'g' : type.slice('RNSVG'.length).toLowerCase();
  const list = Array.isArray(props.propList) ? props.propList : [];
  const attributes = Object.entries(props)
    .filter(([name]) => ofShapes.test(name) || list.includes(name))
    .map(([name, value]) => `${name.replace(/[A-Z]/g, '-$&')}="${toAttribute(value)}"`);
  return `<${tag} ${attributes.join(' ')}>${(children ?? []).map(toShape).join('')}</${tag}>`;
}

function toAttribute(value: unknown) {
  if (value === null) return 'none';
  if (typeof value !== 'object') return value;
  // The colour of what holds the drawing, or one as a number.
  const { type, payload = 0 } = value as { type?: number; payload?: number };
  if (type === 2) return 'currentColor';
  return `rgb(${(payload >> 16) & 255} ${(payload >> 8) & 255} ${payload & 255} / ${(payload >>> 24) / 255})`;
}

const missing = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" style="background: silver" />';

/** Fetches the picture of a view: one of the project's own is a file of it, and others may be out of reach. */
export async function loadPicture({ props }: Drawn, project: string) {
  const { testUri, uri } = [props.source].flat()[0] as { testUri?: string; uri?: string };
  const picture = new Image();
  picture.style.objectFit = String(props.resizeMode ?? flatten(props.style).resizeMode ?? 'cover');
  picture.src = testUri ? testUri.replace(/^(\.\.\/)+/, `${project}/`) : (uri ?? missing);
  await picture.decode().catch(() => {
    picture.src = missing;
  });
  return { picture, isOwn: testUri !== undefined };
}

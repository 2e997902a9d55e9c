/*
 * Turns texts, drawings and images into what a browser can show. A text becomes a paragraph with
 * nested spans, and an SVG node becomes a markup string built recursively from its props. Images
 * load asynchronously and fall back to a placeholder, so callers have to wait for them but need
 * not handle a failed load.
 */
import { flattenStyle, type RenderedNode } from '../views';
import { applyBrowserStyle } from './browserStyle';

const textStyles = /^(color|font|lineHeight|letterSpacing|textAlign$|textDecoration)/;

function appendText(element: HTMLElement, { type, props, children }: RenderedNode) {
  // Box styles such as padding stay out: the layout adds them around the measured text, so they
  // would count twice here.
  const style = Object.entries(flattenStyle(props.style)).filter(([name]) => textStyles.test(name));
  applyBrowserStyle(element, Object.fromEntries(style));
  if (type === 'TextInput') {
    const { value, secureTextEntry, placeholder, placeholderTextColor } = props;
    element.append(String((secureTextEntry ? String(value).replace(/./g, '•') : value) || placeholder || ''));
    if (!value) element.style.color = String(placeholderTextColor);
  }
  for (const child of children ?? []) {
    if (typeof child === 'string') element.append(child);
    else appendText(element.appendChild(document.createElement('span')), child);
  }
  // On a phone, an empty text is one line high.
  if (!element.textContent) element.append('\u200b');
}

export function toParagraph(text: RenderedNode) {
  const paragraph = document.createElement('p');
  const { multiline, numberOfLines } = text.props;
  const isLine = text.type === 'TextInput' && !multiline;
  paragraph.className = isLine || numberOfLines ? 'short' : '';
  // This only takes effect with the class `short`, whose box display the line clamp needs. A
  // single-line input without `numberOfLines` is cut after 1 line.
  paragraph.style.webkitLineClamp = String(numberOfLines || 1);
  appendText(paragraph, text);
  return paragraph;
}

const shapeAttributes = /^(d|[cr]?[xy]|[xy][12]|r|width|height)$/;

export function toSvg({ props, children }: RenderedNode) {
  const { minX, minY, vbWidth, vbHeight } = props;
  const shapes = (children ?? []).map(toShape).join('');
  return `<svg viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}">${shapes}</svg>`;
}

function toShape(shape: RenderedNode | string): string {
  if (typeof shape === 'string') return shape;
  const { type, props, children } = shape;
  const tag = type === 'RNSVGGroup' ? 'g' : type.slice('RNSVG'.length).toLowerCase();
  const list = Array.isArray(props.propList) ? props.propList : [];
  // `strokeWidth` becomes `stroke-width` if `propList` names it. Props that are neither listed
  // there nor geometry are dropped.
  const attributes = Object.entries(props)
    .filter(([name]) => shapeAttributes.test(name) || list.includes(name))
    .map(([name, value]) => `${name.replace(/[A-Z]/g, '-$&')}="${toAttribute(value)}"`);
  return `<${tag} ${attributes.join(' ')}>${(children ?? []).map(toShape).join('')}</${tag}>`;
}

function toAttribute(value: unknown) {
  if (value === null) return 'none';
  if (typeof value !== 'object') return value;
  // Colours are either inherited from the SVG or stored as a number.
  const { type, payload = 0 } = value as { type?: number; payload?: number };
  // Resolves to the CSS colour that the caller sets on the element around the drawing.
  if (type === 2) return 'currentColor';
  // The payload packs alpha, red, green and blue: 0x80336699 gives 51 102 153 with alpha 128/255.
  // The shift `>>>` keeps an alpha of 128 or more from turning negative.
  return `rgb(${(payload >> 16) & 255} ${(payload >> 8) & 255} ${payload & 255} / ${(payload >>> 24) / 255})`;
}

const placeholderImage = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" style="background: silver" />';

/** Loads the image of a view. Images of the project are read from its folder. Remote ones may fail to load. */
export async function loadImage({ props }: RenderedNode, project: string) {
  const { testUri, uri } = [props.source].flat()[0] as { testUri?: string; uri?: string };
  const picture = new Image();
  picture.style.objectFit = String(props.resizeMode ?? flattenStyle(props.style).resizeMode ?? 'cover');
  // With the project `/app`, `../../img/a.png` becomes `/app/img/a.png`.
  picture.src = testUri ? testUri.replace(/^(\.\.\/)+/, `${project}/`) : (uri ?? placeholderImage);
  await picture.decode().catch(() => {
    picture.src = placeholderImage;
  });
  return { picture, isOwn: testUri !== undefined };
}

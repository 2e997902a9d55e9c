import {
  type CodeConstructor,
  FormItemType,
  isCodeValue,
  type PageSchema,
  type SchemaNode,
} from '@pelloq/low-code-core';

/** A node of a page, with those that hold it, from the page's own on. */
export type Place = { node: SchemaNode; around: SchemaNode[] };

export const placesOf = (node: SchemaNode, around: SchemaNode[] = []): Place[] => [
  { node, around },
  ...(node.children ?? []).flatMap(child => placesOf(child, [...around, node])),
];

const fixed: unknown[] = ['readonly', 'disabled', 'hidden'];

/** Whether the user can change what stands there. */
export const isField = ({ node: { component, props } }: Place) =>
  Object.hasOwn(FormItemType, component) && !fixed.includes(props?.status);

/** Bindings to what stands there: its value, or the lists whose items it is repeated for. */
export const boundBy = ({ node, around }: Place) =>
  [node.props?.value, node.loop, ...around.map(({ loop }) => loop)].filter(isCodeValue);

/** Whether it is a part of a record, such as "state.bill.name", or of a list. */
export const isPart = ({ node: { props, loop }, around }: Place) =>
  [loop, ...around.map(outer => outer.loop)].some(isCodeValue) ||
  (isCodeValue(props?.value) && /^(this\.)?state\.[^.]+\./.test(props.value.value));

/** Where it can come from: the page's data, such as "state.bill", or page code that fills the node itself. */
function sourcesOf(place: Place) {
  const data = boundBy(place).flatMap(({ value }) => value.match(/\bstate\.[\p{L}\w$]+/gu) ?? []);
  return data.length ? data : [place.node.id];
}

/** The texts and numbers that a value holds. Page code may make a record of a refusal too, but one without any. */
function contentOf(value: unknown) {
  const content: string[] = [];
  try {
    JSON.stringify(value, (_, part) => {
      if (part && typeof part !== 'object') content.push(String(part));
      return part;
    });
  } catch {
    // Such as a record that holds itself: it has been read by then.
  }
  return content.join('\n');
}

/** Gives a function that tells which of these sources have got something since. */
export function followSources(code: CodeConstructor) {
  const read = () => {
    const { common = {}, ...nodes } = code.state;
    const data = Object.entries(common).map(([name, value]) => [`state.${name}`, value]);
    return [...data, ...Object.entries(nodes)].map(([name, value]) => [name, contentOf(value)] as [string, string]);
  };
  const before = new Map(code.read(read));
  return () =>
    code.read(read).flatMap(([source, content]) => (content && content !== before.get(source) ? source : []));
}

/** Whether the page shows anything from these sources. What there is to choose from is of no use alone. */
export function showsAny(page: PageSchema, sources: string[]) {
  const withoutChoices = (name: string, part: unknown) => (['options', 'treeData'].includes(name) ? undefined : part);
  const text = JSON.stringify(page.children, withoutChoices) ?? '';
  return sources.some(source => text.includes(source));
}

/** The places of what the user would change, but that nothing has come for. */
export function findLacking(page: PageSchema, come: string[]) {
  // A field without a binding is the user's own, unless page code fills it.
  const areNodesOwn = !/setValue|setCompState/.test(page.actions?.init ?? '');
  const isThere = (source: string) => come.includes(source) || (areNodesOwn && !source.startsWith('state.'));
  const places = placesOf(page);
  const lacking = places.filter(isField).flatMap(field => (sourcesOf(field).some(isThere) ? [] : sourcesOf(field)));
  return places.filter(place => sourcesOf(place).some(source => lacking.includes(source)));
}

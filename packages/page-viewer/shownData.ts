import { boundData, type CodeConstructor, FormItemType, isCodeValue, type SchemaNode } from '@pelloq/low-code-core';

/** What the user can change. */
export type Field = {
  /** Bindings to its value, and to the lists whose items it is repeated for. */
  bindings: unknown[];
  /** Bindings to what there is to choose from. */
  optionBindings: unknown[];
  /** Where its value comes from: the page's data, such as "state.bill", or page code that fills the node itself. */
  sources: string[];
  /** Whether it shows a part of a record, such as "state.bill.name". */
  isNested: boolean;
};

const uneditableStatuses: unknown[] = ['readonly', 'disabled', 'hidden'];

export function fieldsOf(
  { id, component, props = {}, loop, children = [] }: SchemaNode,
  outerLoops: unknown[] = [],
): Field[] {
  const lists = [...outerLoops, loop];
  const below = children.flatMap(child => fieldsOf(child, lists));
  if (!Object.hasOwn(FormItemType, component) || uneditableStatuses.includes(props.status)) return below;

  const bindings = [props.value, ...lists].filter(isCodeValue);
  const sources = bindings.map(binding => `state.${boundData(binding)}`);
  const isNested = isCodeValue(props.value) && /^(this\.)?state\.[^.]+\./.test(props.value.value);
  return [
    { bindings, optionBindings: [props.options, props.treeData], sources: sources.length ? sources : [id], isNested },
    ...below,
  ];
}

/** The texts and numbers that a value holds. Page code may make a record of a refusal too, but one without any. */
function getContent(value: unknown) {
  const content: unknown[] = [];
  try {
    JSON.stringify(value, (_, part) => {
      if (part && typeof part !== 'object') content.push(part);
      return part;
    });
  } catch {
    // Such as a record that holds itself: it has been read by then.
  }
  return content.join('\n');
}

/** Gives a function that tells which sources of what the page shows have got something since. */
export function followSources(page: SchemaNode, code: CodeConstructor) {
  const shown = JSON.stringify(page.children) ?? '';
  const read = () => {
    const { common = {}, ...nodes } = code.state;
    const data = Object.entries(common).map(([name, value]): [string, unknown] => [`state.${name}`, value]);
    return [...data, ...Object.entries(nodes)]
      .filter(([source]) => shown.includes(source))
      .map(([source, value]): [string, string] => [source, getContent(value)]);
  };
  const before = new Map(code.read(read));
  return () =>
    code.read(read).flatMap(([source, content]) => (content && content !== before.get(source) ? source : []));
}

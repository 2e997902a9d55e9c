import { boundData, type CodeConstructor, FormItemType, isCodeValue, type SchemaNode } from '@pelloq/low-code-core';

/** A form field that the user can edit. */
export type Field = {
  /** Bindings of the field's value and of the loops around it. */
  bindings: unknown[];
  /** Bindings of the field's options. */
  optionBindings: unknown[];
  /** Sources of the field's value: page data such as "state.bill" or, without a binding, the node's own id. */
  sources: string[];
  /** Whether the field shows part of an object, such as "state.bill.name". */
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

/**
 * Joins all strings and numbers in a value. Empty for a blank object, as page code may create after a failed request.
 */
function getContent(value: unknown) {
  const content: unknown[] = [];
  try {
    JSON.stringify(value, (_, part) => {
      if (part && typeof part !== 'object') content.push(part);
      return part;
    });
  } catch {
    // Fails for circular objects, for example. Their content has been collected by then.
  }
  return content.join('\n');
}

/** Watches the data that a page shows. Returns a function that lists the sources that have received new content. */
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

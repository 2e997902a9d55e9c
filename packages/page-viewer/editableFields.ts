import {
  type CodeConstructor,
  FormItemType,
  getBoundSourceName,
  isCodeExpression,
  type SchemaNode,
} from '@pelloq/low-code-core';

/** A form field that the user can edit. */
export type EditableField = {
  /** References to page data (bindings) in the field's value and in the loops around the field. */
  bindings: unknown[];
  /** Bindings of the field's options. */
  optionBindings: unknown[];
  /**
   * Names of the page data that the field shows, such as "state.bill". For a field without a binding, the id of its
   * node.
   */
  sources: string[];
  /** Whether the field shows a part of an object, such as `name` in "state.bill.name". */
  isNested: boolean;
};

const uneditableStatuses: unknown[] = ['readonly', 'disabled', 'hidden'];

export function getEditableFields(
  { id, component, props = {}, loop, children = [] }: SchemaNode,
  outerLoops: unknown[] = [],
): EditableField[] {
  const lists = [...outerLoops, loop];
  const below = children.flatMap(child => getEditableFields(child, lists));
  if (!Object.hasOwn(FormItemType, component) || uneditableStatuses.includes(props.status)) return below;

  const bindings = [props.value, ...lists].filter(isCodeExpression);
  const sources = bindings.map(binding => `state.${getBoundSourceName(binding)}`);
  const isNested = isCodeExpression(props.value) && /^(this\.)?state\.[^.]+\./.test(props.value.value);
  return [
    { bindings, optionBindings: [props.options, props.treeData], sources: sources.length ? sources : [id], isNested },
    ...below,
  ];
}

/**
 * Joins all strings and numbers in a value, to compare its content. Returns an empty string for an object without
 * content, which page code may create after a failed request.
 */
function getContent(value: unknown) {
  const content: unknown[] = [];
  try {
    JSON.stringify(value, (_, part) => {
      if (part && typeof part !== 'object') content.push(part);
      return part;
    });
  } catch {
    // Serializing a circular object fails, but its content has been collected by then.
  }
  return content.join('\n');
}

/**
 * Remembers the data that a page shows. Returns a function that lists the data sources that have received new content
 * since then.
 */
export function trackUpdatedDataSources(page: SchemaNode, code: CodeConstructor) {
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

import {
  boundData,
  type CodeConstructor,
  FormItemType,
  getOwn,
  isCodeValue,
  type SchemaNode,
} from '@pelloq/low-code-core';

/** `around` are the nodes that hold the field, from the page's own on. */
export type Field = { node: SchemaNode; around: SchemaNode[] };

const fixed: unknown[] = ['readonly', 'disabled', 'hidden'];

/** What the user can change. */
export function fieldsOf(node: SchemaNode, around: SchemaNode[] = []): Field[] {
  const isField = Object.hasOwn(FormItemType, node.component) && !fixed.includes(node.props?.status);
  const below = node.children?.flatMap(child => fieldsOf(child, [...around, node])) ?? [];
  return isField ? [{ node, around }, ...below] : below;
}

/** Bindings to what the user changes there: its value, or the lists whose items it is repeated for. */
export const boundBy = ({ node, around }: Field) => [node.props?.value, node.loop, ...around.map(({ loop }) => loop)];

/** Whether the field shows a part of a record, such as "state.bill.name", or of a list. */
export const isPart = ({ node, around }: Field) =>
  [node, ...around].some(({ loop }) => isCodeValue(loop)) ||
  (isCodeValue(node.props?.value) && /^(this\.)?state\.[^.]+\./.test(node.props.value.value));

/** The names of the page's data that it shows, without what it offers to choose from. */
function namesShown(page?: SchemaNode) {
  const withoutChoices = (name: string, part: unknown) => (['options', 'treeData'].includes(name) ? undefined : part);
  const text = JSON.stringify(page?.children, withoutChoices) ?? '';
  return [...new Set([...text.matchAll(/\bstate\.([\p{L}\w$]+)/gu)].map(([, name]) => name))];
}

/** All that a value holds, as text, but nothing blank: page code makes records also of answers without one. */
function contentOf(value: unknown) {
  const parts: unknown[] = [];
  const note = (name: string, part: unknown) => {
    if (part && ['string', 'number', 'boolean'].includes(typeof part)) parts.push(name, part);
    return part;
  };
  try {
    JSON.stringify(value, note);
  } catch {
    // Such as a record that holds itself: it has been read by then.
  }
  return parts.join('\n');
}

/** Tells what has come into an opened page since then. */
export function followData(page: SchemaNode | undefined, fields: Field[], code: CodeConstructor) {
  const shown = namesShown(page);
  const read = () =>
    code.read(() => [
      ...shown.map(name => [`state.${name}`, contentOf(getOwn(code.state.common, name))] as const),
      ...fields.map(({ node }) => [node.id, contentOf(getOwn(code.state, node.id))] as const),
    ]);
  const before = new Map(read());
  const findCome = () => new Set(read().flatMap(([name, text]) => (text && text !== before.get(name) ? name : [])));

  return {
    /** Whether the page has got nothing that it shows. */
    isNothing: () => !findCome().size,
    /** The fields that nothing has come for. Beside those that show a record, fields without a binding are the user's own. */
    findBlank() {
      const come = findCome();
      const isFilled = (field: Field) =>
        [field.node.id, ...boundBy(field).map(binding => `state.${boundData(binding)}`)].some(name => come.has(name));
      const isAnyFilled = fields.some(isFilled);
      return fields.filter(field => !isFilled(field) && !(isAnyFilled && !boundBy(field).some(boundData)));
    },
  };
}

/*
 * Checks the schema helpers on small trees and records: finding and editing nodes, reading and
 * writing by path, parsing text and creating ids. The edit helpers change nodes in place, so each
 * tree test builds its own tree. Edited trees are compared as short outline strings.
 */
import {
  addSchema,
  delSchema,
  findSchema,
  findSchemaParent,
  getObjByPath,
  handleNodeStyle,
  handleTargetValue,
  moveSchema,
  type SchemaNode,
  setObjByPath,
  str2Json,
  updateSchema,
  uuid,
} from '..';

/**
 * Without children, the spread of 0 adds nothing, so a leaf has no `children` key at all.
 */
const node = (id: string, ...children: SchemaNode[]): SchemaNode => ({
  id,
  component: 'Div',
  ...(children.length && { children }),
});
const page = () => node('Page', node('a', node('a1'), node('a2')), node('b'));
/**
 * The template joins the mapped array with commas. A leaf prints as "b", but an empty array of
 * children as "c()".
 */
const outline = ({ id, children }: SchemaNode): string => id + (children ? `(${children.map(outline)})` : '');

test('finds nodes and their path from the root', () => {
  const root = page();
  const [found, ids, nodes] = findSchema(root, 'a2');
  expect(found).toBe(nodes?.at(-1));
  expect(ids).toEqual(['Page', 'a', 'a2']);
  expect(findSchema(root, 'c')).toEqual([undefined, [], []]);
  expect(findSchemaParent(root, 'a2')).toBe(root.children?.[0]);
  expect(findSchemaParent(root, 'Page')).toBeUndefined();
});

test.each<[string, (root: SchemaNode) => unknown, string]>([
  ['adds at the end', root => addSchema(root, 'a', node('x')), 'Page(a(a1,a2,x),b)'],
  ['adds at the front', root => addSchema(root, 'a', node('x'), false), 'Page(a(x,a1,a2),b)'],
  ['adds the first child', root => addSchema(root, 'b', node('x')), 'Page(a(a1,a2),b(x))'],
  ['deletes', root => delSchema(root, 'a1'), 'Page(a(a2),b)'],
  ['never deletes the page node', root => delSchema(root, 'Page'), 'Page(a(a1,a2),b)'],
  ['inserts after a node', root => moveSchema(root, node('x'), 'a2'), 'Page(a(a1,a2,x),b)'],
  ['replaces children', root => updateSchema(root, 'a', { id: 'c', children: [] }), 'Page(c(),b)'],
])('%s', (_, change, expected) => {
  const root = page();
  // Must be read before the change, since the edit replaces `children` on this same root object.
  const before = root.children;
  const changed = change(root) as SchemaNode;
  expect(outline(changed)).toBe(expected);
  // Every real edit must give the root a new array. Only the refused deletion leaves the outline
  // as it was, and there the array must stay the same too.
  expect(changed.children === before).toBe(expected === outline(page()));
});

test('merges updates into existing properties without changing shared prototypes', () => {
  const root: SchemaNode = { ...node('Page'), props: { style: { color: 'red', margin: 4 } } };
  // JSON.parse creates "__proto__" as an own key, which an object literal would treat as the
  // prototype.
  const patch = JSON.parse(
    '{ "style": { "color": "blue" }, "__proto__": { "polluted": 1 }, "constructor": { "x": 1 } }',
  );
  updateSchema(root, 'Page', { props: patch });
  expect(root.props).toMatchObject({ style: { color: 'blue', margin: 4 }, constructor: { x: 1 } });
  expect({}).not.toHaveProperty('polluted');
});

test('reads and writes by path', () => {
  // The number 0 can't hold "b", so the write below first replaces it with an object.
  const record = { a: 0 as unknown };
  setObjByPath(record, 'a.b', [5, 6]);
  expect(getObjByPath(record, 'a.b.1')).toBe(6);
  // Reading stops at the empty segment, so "a..b" gives the value of "a".
  expect(getObjByPath(record, 'a..b')).toBe(record.a);
  expect(getObjByPath(record, 'a.c.d')).toBeUndefined();
  for (const path of ['__proto__.x', 'a.constructor.prototype.x', 'a.b.__proto__.x']) {
    setObjByPath(record, path, 1);
    expect(getObjByPath(record, path)).toBe(1);
  }
  // A write that reached a shared prototype would make `x` appear on these values.
  for (const shared of [{}, [], Object]) expect(shared).not.toHaveProperty('x');
});

test.each([
  ['{ a: [1] }', { a: [1] }],
  ['[1, "b"]', [1, 'b']],
  ['nothing', 'nothing'],
  ['(function() { return typeof window })()', 'undefined'],
  [5, 5],
])('parses the literal %s', (text, value) => expect(str2Json(text)).toEqual(value));

test('parses styles and typed values, and creates ids', () => {
  // The url line splits into three parts at its colons and is dropped. The space before "4px" is
  // kept.
  const _customStyle = 'color:red\nmargin: 4px\nbackground:url(x:y)';
  const style = { color: 'blue', top: 1 };
  expect(handleNodeStyle({ ...node('a'), props: { style, _customStyle } })).toEqual({
    color: 'red',
    margin: ' 4px',
    top: 1,
  });
  expect([handleTargetValue('TRUE', 'boolean'), handleTargetValue('3.5', 'number')]).toEqual([false, 3.5]);
  expect(uuid(true)).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(uuid()).toMatch(/^[\da-f]{32}$/);
});

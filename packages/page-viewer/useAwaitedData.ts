import { boundData, type CodeConstructor, FormItemType, type SchemaNode } from '@pelloq/low-code-core';
import { useEffect, useState } from 'react';

/** `lists` are those whose items the field is repeated for. */
type Field = { props: NonNullable<SchemaNode['props']>; lists: unknown[] };

function fieldsOf({ component, props, loop, children = [] }: SchemaNode, around: unknown[] = []): Field[] {
  const lists = [...around, loop];
  const own = Object.hasOwn(FormItemType, component) ? [{ props: props ?? {}, lists }] : [];
  return [...own, ...children.flatMap(child => fieldsOf(child, lists))];
}

const fixed: unknown[] = ['readonly', 'disabled', 'hidden'];

function dataOf(page?: SchemaNode) {
  const fields = page ? fieldsOf(page) : [];
  const namesIn = (bindings: unknown[]) => bindings.flatMap(binding => boundData(binding) ?? []);
  return {
    /** What the user changes. */
    entered: namesIn(
      fields
        .filter(({ props }) => !fixed.includes(props.status))
        .flatMap(({ props, lists }) => [props.value, ...lists]),
    ),
    shown: namesIn(fields.flatMap(({ props, lists }) => [props.value, props.options, props.treeData, ...lists])),
  };
}

type Presence = 'awaited' | 'missing' | 'here';

async function follow(
  code: CodeConstructor,
  { entered, shown }: ReturnType<typeof dataOf>,
  tell: (presence: Presence) => void,
) {
  const answers = code.answersOf(shown);
  tell(answers ? 'awaited' : 'here');
  await answers;
  tell(code.unansweredOf(entered).length ? 'missing' : 'here');
}

/**
 * Data that the fields of a page need when it has just been opened. While it is on its way, whatever the user typed would
 * be all that the page saves, and the answer would replace it; and a field without its options offers nothing. When what
 * he would change could not be loaded, it has to be asked for again.
 */
export function useAwaitedData(page: SchemaNode | undefined, code: CodeConstructor) {
  const [data] = useState(() => dataOf(page));
  const [presence, tell] = useState<Presence>(() => (code.answersOf(data.shown) ? 'awaited' : 'here'));

  // The page's own start may have asked for more.
  useEffect(() => void follow(code, data, tell), [code, data]);

  function refetch() {
    for (const name of new Set(code.unansweredOf(data.entered))) code._reloadData(name);
    void follow(code, data, tell);
  }

  return {
    loading: presence === 'awaited',
    error: presence === 'missing' ? new Error('数据加载失败') : null,
    refetch,
  };
}

import { reportError } from '@pelloq/error-report/report';
import { boundData, type CodeConstructor, FormItemType, getOwn, Life, type SchemaNode } from '@pelloq/low-code-core';
import { useEffect, useState } from 'react';

/** `lists` are those whose items the field is repeated for. */
type Field = { id: string; props: NonNullable<SchemaNode['props']>; lists: unknown[] };

const fixed: unknown[] = ['readonly', 'disabled', 'hidden'];

/** What the user can change. */
function fieldsOf({ id, component, props = {}, loop, children = [] }: SchemaNode, around: unknown[] = []): Field[] {
  const lists = [...around, loop];
  const isField = Object.hasOwn(FormItemType, component) && !fixed.includes(props.status);
  return [...(isField ? [{ id, props, lists }] : []), ...children.flatMap(child => fieldsOf(child, lists))];
}

function dataOf(page?: SchemaNode) {
  const fields = page ? fieldsOf(page) : [];
  const entered = fields.flatMap(({ props, lists }) => [props.value, ...lists]);
  const offered = fields.flatMap(({ props }) => [props.options, props.treeData]);
  return {
    ids: fields.map(({ id }) => id),
    /** Bindings to what the user changes. */
    entered,
    /** The names of all that he needs for it. */
    awaited: [...entered, ...offered].flatMap(binding => boundData(binding) ?? []),
  };
}

/**
 * Runs the code of a page while it is open, and tells when the page can be filled in. While its data is on its way, whatever
 * the user typed would be all that the page saves, and the answer would replace it; and a field without its options offers
 * nothing. When what he would change is refused, the page has to be opened again.
 */
export function usePageStart(page: SchemaNode | undefined, code: CodeConstructor, reopen: () => void) {
  const [data] = useState(() => dataOf(page));
  const [loading, setLoading] = useState(() => Boolean(code.answersOf(data.awaited)));
  const [refusal, setRefusal] = useState<string>();

  useEffect(() => {
    const { ids, entered, awaited } = data;
    const readEntered = () => [
      ...ids.map(id => getOwn(code.state, id)),
      ...entered.map(binding => getOwn(code.state.common, boundData(binding) ?? '')),
    ];

    async function start() {
      const before = readEntered();
      const refused = await code.getUtils().untilAnswered(
        () => code.execAction(Life.DidMount),
        () => setLoading(ids.length > 0),
      );
      await code.answersOf(awaited);
      const hasCome = readEntered().some((value, index) => !Object.is(value, before[index]));
      if (ids.length) setRefusal(code.refusals.of(entered) ?? (hasCome ? undefined : refused));
    }
    // What page code has made of an answer can fail when it is read.
    start()
      .catch(reportError)
      .then(() => setLoading(false));
    return () => {
      code.execAction(Life.UnMount);
      code.destory();
    };
  }, [code, data]);

  return { loading, error: refusal ? new Error(refusal) : null, refetch: reopen };
}

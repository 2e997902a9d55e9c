import { boundData, type CodeConstructor, FormItemType, type SchemaNode } from '@pelloq/low-code-core';
import { useEffect, useState } from 'react';

/** What fields write to and offer, and the lists whose items they are repeated for. */
function bindingsOf({ component, props, loop, children = [] }: SchemaNode, around: unknown[] = []): unknown[] {
  const lists = [...around, loop];
  const own = Object.hasOwn(FormItemType, component) ? [props?.value, props?.options, props?.treeData, ...lists] : [];
  return [...own, ...children.flatMap(child => bindingsOf(child, lists))];
}

/**
 * Whether data that fields need is still on its way to a page that has just been opened. Whatever the user typed would be
 * all that the page saves, and the answer would replace it; and a field without its options offers nothing.
 */
export function useAwaitedData(page: SchemaNode | undefined, code: CodeConstructor) {
  const [names] = useState(() => (page ? bindingsOf(page).flatMap(binding => boundData(binding) ?? []) : []));
  const [isAwaited, setAwaited] = useState(() => code.answersOf(names) !== undefined);

  useEffect(() => {
    // The page's own start may have asked for more.
    const answers = code.answersOf(names);
    setAwaited(answers !== undefined);
    answers?.then(() => setAwaited(false));
  }, [code, names]);

  return isAwaited;
}

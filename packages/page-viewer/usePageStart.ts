import { reportError } from '@pelloq/error-report/report';
import { boundData, type CodeConstructor, Life, type SchemaNode } from '@pelloq/low-code-core';
import { useEffect, useState } from 'react';
import { fieldsOf, followSources } from './shownData';

function dataOf(page: SchemaNode, code: CodeConstructor) {
  const fields = fieldsOf(page);
  const entered = fields.flatMap(({ bindings }) => bindings);
  const offered = fields.flatMap(({ choices }) => choices);
  return {
    fields,
    /** Bindings to what the user changes. */
    entered,
    /** The names of all that he needs for it. */
    awaited: [...entered, ...offered].flatMap(binding => boundData(binding) ?? []),
    findCome: followSources(page, code),
  };
}

/**
 * Runs the code of a page while it is open, and tells when the page can be filled in. While its data is on its way, whatever
 * the user typed would be all that the page saves, and the answer would replace it; and a field without its options offers
 * nothing. When what he would change is refused, the page has to be opened again.
 */
export function usePageStart(page: SchemaNode | undefined, code: CodeConstructor, reopen: () => void) {
  const [data] = useState(() => dataOf(page ?? ({} as SchemaNode), code));
  const [loading, setLoading] = useState(() => Boolean(code.answersOf(data.awaited)));
  const [refusal, setRefusal] = useState<string>();

  useEffect(() => {
    const { fields, entered, awaited, findCome } = data;
    const { untilAnswered, checkPosts } = code.getUtils();

    async function start() {
      const refused = await untilAnswered(
        () => code.execAction(Life.DidMount),
        () => setLoading(fields.length > 0),
      );
      await code.answersOf(refused ? undefined : awaited);
      const reason = code.refusals.of(entered);
      if (reason) setRefusal(reason);
      else if (refused) guardBlanks(refused);
    }

    /** Nobody knows what page code was refused: it may be what these fields were to hold, which is not to be saved blank. */
    function guardBlanks(refused: string) {
      const come = findCome();
      const filled = fields.filter(({ sources }) => sources.some(source => come.includes(source)));
      // Beside fields that have been filled in, those without a binding are the user's own.
      const blank = fields.filter(field => !filled.includes(field) && (field.bindings.length || !filled.length));
      if (!blank.length) return;
      if (!come.length || blank.some(({ isPart }) => isPart)) setRefusal(refused);
      else checkPosts(() => `内容不完整，暂不能提交：${refused}`);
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

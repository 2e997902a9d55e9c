import { reportError } from '@pelloq/error-report/report';
import { boundData, type CodeConstructor, isBlank, Life, type SchemaNode } from '@pelloq/low-code-core';
import { useEffect, useState } from 'react';
import { boundBy, type Field, fieldsOf, followData, isPart } from './shownData';

function startOf(page: SchemaNode | undefined, code: CodeConstructor) {
  const fields = page ? fieldsOf(page) : [];
  const entered = fields.flatMap(boundBy);
  const offered = fields.flatMap(({ node: { props } }) => [props?.options, props?.treeData]);
  return {
    /** Of a page that is only read, nothing can be saved. */
    hasFields: fields.length > 0,
    /** Bindings to what the user changes. */
    entered,
    /** The names of all that he needs for it. */
    awaited: [...entered, ...offered].flatMap(binding => boundData(binding) ?? []),
    come: followData(page, fields, code),
  };
}

/**
 * Runs the code of a page while it is open, and tells when the page can be filled in. While its data is on its way, whatever
 * the user typed would be all that the page saves, and the answer would replace it; and a field without its options offers
 * nothing. When what he would change is refused, the page has to be opened again. `isAgain` tells that it has been: then it
 * shows what has come.
 */
export function usePageStart(
  page: SchemaNode | undefined,
  code: CodeConstructor,
  reopen: () => void,
  isAgain: boolean,
) {
  const [{ hasFields, entered, awaited, come }] = useState(() => startOf(page, code));
  const [loading, setLoading] = useState(() => Boolean(code.answersOf(awaited)));
  const [refusal, setRefusal] = useState<string>();

  useEffect(() => {
    const { untilAnswered, checkPosts, getValue, getSchemaValue } = code.getUtils();

    async function start() {
      const refused = await untilAnswered(
        () => code.execAction(Life.DidMount),
        () => setLoading(hasFields),
      );
      await code.answersOf(awaited);
      const reason = code.refusals.of(entered);
      if (reason) setRefusal(reason);
      else if (refused) await guardBlank(refused);
    }

    /** Nobody knows what page code was refused: it may be what these fields hold, which is not to be saved blank. */
    async function guardBlank(refused: string) {
      const blank = come.findBlank();
      if (!blank.length) return;
      const lacksPart = blank.some(isPart);
      const isUseless = lacksPart && !isAgain;
      // What the page shows beside them may still be on its way.
      if (!isUseless && come.isNothing()) await code.answersOf();
      if (isUseless || come.isNothing()) {
        setRefusal(refused);
        return;
      }
      const isHidden = (node: SchemaNode) => getSchemaValue(node, 'render') === false;
      const isStillBlank = ({ node, around }: Field) =>
        isBlank(getValue(node, 'value')) && ![node, ...around].some(isHidden);
      const advice = lacksPart ? '不能提交' : '请填写完整后提交';
      checkPosts(() => (lacksPart || blank.some(isStillBlank) ? `${advice}：${refused}` : undefined));
    }

    // What page code has made of an answer can fail when it is read.
    start()
      .catch(reportError)
      .then(() => setLoading(false));
    return () => {
      code.execAction(Life.UnMount);
      code.destory();
    };
  }, [code, hasFields, entered, awaited, come, isAgain]);

  return { loading, error: refusal ? new Error(refusal) : null, refetch: reopen };
}

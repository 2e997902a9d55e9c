import { reportError } from '@pelloq/error-report/report';
import {
  boundData,
  type CodeConstructor,
  isBlank,
  Life,
  type PageSchema,
  type SchemaNode,
} from '@pelloq/low-code-core';
import { useEffect, useState } from 'react';
import { boundBy, findLacking, followSources, isField, isPart, type Place, placesOf, showsAny } from './shownData';

function dataOf(page: PageSchema, code: CodeConstructor) {
  const fields = placesOf(page).filter(isField);
  const entered = fields.flatMap(boundBy);
  const offered = fields.flatMap(({ node: { props } }) => [props?.options, props?.treeData]);
  return {
    page,
    /** Of a page that is only read, nothing can be saved. */
    hasFields: fields.length > 0,
    /** Bindings to what the user changes. */
    entered,
    /** The names of all that he needs for it. */
    awaited: [...entered, ...offered].flatMap(binding => boundData(binding) ?? []),
    findCome: followSources(code),
  };
}

/**
 * Runs the code of a page while it is open, and tells when the page can be filled in. While its data is on its way, whatever
 * the user typed would be all that the page saves, and the answer would replace it; and a field without its options offers
 * nothing. When what he would change is refused, the page has to be opened again. `isAgain` tells that it has been: then it
 * shows what has come.
 */
export function usePageStart(
  schema: PageSchema | undefined,
  code: CodeConstructor,
  reopen: () => void,
  isAgain: boolean,
) {
  const [data] = useState(() => dataOf(schema ?? ({} as PageSchema), code));
  const [loading, setLoading] = useState(() => Boolean(code.answersOf(data.awaited)));
  const [refusal, setRefusal] = useState<string>();

  useEffect(() => {
    const { page, hasFields, entered, awaited, findCome } = data;
    const { untilAnswered, checkPosts, getValue, getSchemaValue } = code.getUtils();

    async function start() {
      const refused = await untilAnswered(
        () => code.execAction(Life.DidMount),
        () => setLoading(hasFields),
      );
      await code.answersOf(awaited);
      const reason = code.refusals.of(entered);
      if (reason) setRefusal(reason);
      else if (refused && hasFields) await guardBlanks(refused);
    }

    /** Nobody knows what page code was refused: it may be what fields were to hold, which is not to be saved blank. */
    async function guardBlanks(refused: string) {
      // What the page shows may still be on its way.
      if (!showsAny(page, findCome())) await code.answersOf();
      const come = findCome();
      const lacking = findLacking(page, come);
      // The missing part of a record may come when it is asked for again.
      if (!showsAny(page, come) || (!isAgain && lacking.some(isPart))) setRefusal(refused);
      else checkPosts(() => (lacking.some(isStillBlank) ? `内容不完整，暂不能提交：${refused}` : undefined));
    }

    const isHidden = (node: SchemaNode) => getSchemaValue(node, 'render') === false;
    const isStillBlank = ({ node, around }: Place) =>
      isBlank(getValue(node, 'value')) && ![node, ...around].some(isHidden);

    // What page code has made of an answer can fail when it is read.
    start()
      .catch(reportError)
      .then(() => setLoading(false));
    return () => {
      code.execAction(Life.UnMount);
      code.destory();
    };
  }, [code, data, isAgain]);

  return { loading, error: refusal ? new Error(refusal) : null, refetch: reopen };
}

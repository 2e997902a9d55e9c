import { reportError } from '@pelloq/error-report/report';
import { boundData, type CodeConstructor, Life, type SchemaNode } from '@pelloq/low-code-core';
import { useEffect, useState } from 'react';
import { fieldsOf, followSources } from './shownData';

function getFormData(page: SchemaNode, code: CodeConstructor) {
  const fields = fieldsOf(page);
  const valueBindings = fields.flatMap(({ bindings }) => bindings);
  const offered = fields.flatMap(({ optionBindings }) => optionBindings);
  return {
    fields,
    /** Bindings to what the user changes. */
    valueBindings,
    /** The names of all that he needs for it. */
    requiredSources: [...valueBindings, ...offered].flatMap(binding => boundData(binding) ?? []),
    getUpdatedSources: followSources(page, code),
  };
}

/**
 * Runs the code of a page while it is open, and tells when the page can be filled in. While its data is on its way, whatever
 * the user typed would be all that the page saves, and the answer would replace it; and a field without its options offers
 * nothing. When what he would change is refused, the page has to be opened again.
 */
export function usePageStart(page: SchemaNode | undefined, code: CodeConstructor, reopen: () => void) {
  const [data] = useState(() => getFormData(page ?? ({} as SchemaNode), code));
  const [loading, setLoading] = useState(() => Boolean(code.waitForSources(data.requiredSources)));
  const [errorMessage, setErrorMessage] = useState<string>();

  useEffect(() => {
    const { fields, valueBindings, requiredSources, getUpdatedSources } = data;
    const { waitForRequests, addPostCheck } = code.getUtils();

    async function start() {
      const failure = await waitForRequests(
        () => code.execAction(Life.DidMount),
        () => setLoading(fields.length > 0),
      );
      await code.waitForSources(failure ? undefined : requiredSources);
      const reason = code.failedSources.getError(valueBindings);
      if (reason) setErrorMessage(reason);
      else if (failure) preventBlankSave(failure);
    }

    /** Nobody knows what page code was refused: it may be what these fields were to hold, which is not to be saved blank. */
    function preventBlankSave(reason: string) {
      const updated = getUpdatedSources();
      const filled = fields.filter(({ sources }) => sources.some(source => updated.includes(source)));
      // Beside fields that have been filled in, those without a binding are the user's own.
      const blank = fields.filter(field => !filled.includes(field) && (field.bindings.length || !filled.length));
      if (!blank.length) return;
      if (!updated.length || blank.some(({ isNested }) => isNested)) setErrorMessage(reason);
      else addPostCheck(() => `内容不完整，暂不能提交：${reason}`);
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

  return { loading, error: errorMessage ? new Error(errorMessage) : null, refetch: reopen };
}

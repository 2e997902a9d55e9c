import { reportError } from '@pelloq/error-report/report';
import { type CodeConstructor, getBoundSourceName, Life, type SchemaNode } from '@pelloq/low-code-core';
import { useEffect, useState } from 'react';
import { getEditableFields, trackUpdatedDataSources } from './editableFields';

function getFormData(page: SchemaNode, code: CodeConstructor) {
  const fields = getEditableFields(page);
  const valueBindings = fields.flatMap(({ bindings }) => bindings);
  const offered = fields.flatMap(({ optionBindings }) => optionBindings);
  return {
    fields,
    /** References to page data (bindings) that the user can edit, such as "state.bill.name". */
    valueBindings,
    /** Names of the data sources that must load before the user can edit the form. */
    requiredSources: [...valueBindings, ...offered].flatMap(binding => getBoundSourceName(binding) ?? []),
    getUpdatedSources: trackUpdatedDataSources(page, code),
  };
}

/**
 * Runs the code of a page while the page is open. Shows the page as loading until its data has arrived, since the
 * response would overwrite earlier input. If the data to edit fails to load, returns an error, so that the user can
 * reopen the page.
 */
export function usePageLifecycle(page: SchemaNode | undefined, code: CodeConstructor, reopen: () => void) {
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

    /**
     * Prevents saving blank fields after a failed request of page code. The request may have been for the data of these
     * fields, so saving could overwrite existing data.
     */
    function preventBlankSave(reason: string) {
      const updated = getUpdatedSources();
      const filled = fields.filter(({ sources }) => sources.some(source => updated.includes(source)));
      // Leaves out blank fields that no data is bound to, if the page has filled other fields: the user fills them in.
      const blank = fields.filter(field => !filled.includes(field) && (field.bindings.length || !filled.length));
      if (!blank.length) return;
      if (!updated.length || blank.some(({ isNested }) => isNested)) setErrorMessage(reason);
      else addPostCheck(() => `内容不完整，暂不能提交：${reason}`);
    }

    // Starting the page can fail, since untrusted page code may have stored objects that throw when they are read.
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

/*
 * Requests the latest approval's ID whenever the node code or the business ID changes, and stores
 * it together with the key it was requested for. Failed requests leave the stored result as it is.
 */
import { useEffect, useState } from 'react';
import { AppURL } from '../paths';
import { useHttpClientWrap } from '../requests';

/** Loads the ID of a business record's latest approval. Undefined while loading, or if there is none. */
export function useInstanceId(nodeCode: string, bizId: string) {
  const request = useHttpClientWrap<string>({ url: AppURL.INSTANCE.LAST_INSTANCE_ID, method: 'POST' });
  const [found, setFound] = useState<{ key: string; instanceId?: string }>();
  const key = `${nodeCode} ${bizId}`;

  useEffect(() => {
    // Cleared by the cleanup, so that a late response for earlier arguments can't overwrite a
    // newer one.
    let isCurrent = true;
    request({ data: { auditNodeCode: nodeCode, bizId } }).then(
      ({ data: body }) => {
        if (isCurrent && body?.success) setFound({ key: `${nodeCode} ${bizId}`, instanceId: body.data ?? undefined });
      },
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [nodeCode, bizId, request]);

  // Right after the arguments change, `found` still belongs to the old key; comparing the keys
  // hides that outdated ID.
  return { instanceId: found?.key === key ? found.instanceId : undefined };
}

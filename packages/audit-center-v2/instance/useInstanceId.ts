import { useEffect, useState } from 'react';
import { AppURL } from '../paths';
import { useHttpClientWrap } from '../requests';

/** The newest instance of a business record; none while it isn't known, or when there is none. */
export function useInstanceId(nodeCode: string, bizId: string) {
  const read = useHttpClientWrap<string>({ url: AppURL.INSTANCE.LAST_INSTANCE_ID, method: 'POST' });
  const [found, setFound] = useState<{ of: string; instanceId?: string }>();
  const wanted = `${nodeCode} ${bizId}`;

  useEffect(() => {
    let isWanted = true;
    read({ data: { auditNodeCode: nodeCode, bizId } }).then(
      ({ data: body }) => {
        if (isWanted && body?.success) setFound({ of: `${nodeCode} ${bizId}`, instanceId: body.data ?? undefined });
      },
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [nodeCode, bizId, read]);

  return { instanceId: found?.of === wanted ? found.instanceId : undefined };
}

import { useWrite, writing } from '@pelloq/business/write';
import { dataOf, useHttpClient } from '@pelloq/http';
import { AppURL } from '../../constants';

/** Ends the binding to a partner's application. */
export function useAccountUnbind() {
  const post = useHttpClient(writing({ name: 'ucenter', url: AppURL.AUTH.OAUTH_UNBIND }));

  const { run: unbindByAppId, running: isUnbinding } = useWrite(
    async (appId: string, verifyCode: string) => dataOf((await post({ data: { appId, verifyCode } })).data),
    { done: '解绑成功！', subject: 'unbinding' },
  );

  return { unbindByAppId, isUnbinding };
}

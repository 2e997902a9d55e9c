import { useQueryState } from '@pelloq/hooks';
import { useKeyValue } from '@pelloq/platform/storage';
import { APP_THIRD_BIND_INFO } from '../constants';
import { readBindings, type ThirdAppBindInfo, usePartnerAppRequests } from './usePartnerAppRequests';

const none: ThirdAppBindInfo[] = [];

/** The user's bindings to partner apps. */
export function useThirdBind() {
  const [stored] = useKeyValue(APP_THIRD_BIND_INFO, '[]', readBindings);
  const aPPBindInfos = stored ?? none;
  const { fetchThirdUrl, bindSuccess, fetchBindings } = usePartnerAppRequests();
  const { state, run } = useQueryState<ThirdAppBindInfo[]>(false);

  return {
    aPPBindInfos,
    checkAppLoginStatus: (innerAppKey: string) =>
      aPPBindInfos.find(app => app.innerAppKey === innerAppKey && app.isBind),
    fetchThirdUrl,
    bindSuccess,
    /** Runs only when asked; never rejects. */
    thirdAPPBindQuery: { ...state, refetch: () => run(fetchBindings).then(ignore, ignore) },
  };
}

const ignore = () => {};

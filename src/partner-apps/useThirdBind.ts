import { useRequestState } from '@pelloq/hooks';
import { useKeyValue } from '@pelloq/platform/storage';
import { APP_THIRD_BIND_INFO } from '../constants';
import {
  parsePartnerAppBindings,
  type ThirdAppBindInfo,
  usePartnerAppBindingRequests,
} from './usePartnerAppBindingRequests';

const none: ThirdAppBindInfo[] = [];

/** Stored bindings of the user's account to partner apps, with the requests that change them. */
export function useThirdBind() {
  const [stored] = useKeyValue(APP_THIRD_BIND_INFO, '[]', parsePartnerAppBindings);
  const aPPBindInfos = stored ?? none;
  const { fetchThirdUrl, bindSuccess, fetchBindings } = usePartnerAppBindingRequests();
  const { state, run } = useRequestState<ThirdAppBindInfo[]>(false);

  return {
    aPPBindInfos,
    checkAppLoginStatus: (innerAppKey: string) =>
      aPPBindInfos.find(app => app.innerAppKey === innerAppKey && app.isBind),
    fetchThirdUrl,
    bindSuccess,
    /** State of the request for the bindings, which is only sent by `refetch`. `refetch` never rejects. */
    thirdAPPBindQuery: { ...state, refetch: () => run(fetchBindings).then(ignore, ignore) },
  };
}

const ignore = () => {};

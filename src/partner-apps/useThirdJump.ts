import type { PartnerAppLink } from '@pelloq/application';
import { MiniProgramUtils, useCmdNavigation } from '@pelloq/business/command';
import { wasTold } from '@pelloq/http/core';
import { getNavigationContainer, watchScreen } from '@pelloq/navigation/container';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { useOpening } from '@pelloq/records/opening';
import { useWaiting } from '@pelloq/ui-kit/loading';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { APP_THIRD_BIND_INFO } from '../constants';
import { readBindings, usePartnerAppRequests } from './usePartnerAppRequests';

const noAddress = '跳转链接为空';

/** Opens partner apps, after binding the user's account where that is needed. */
export function useThirdJump() {
  const { fetchThirdUrl, bindSuccess, fetchBindings } = usePartnerAppRequests();
  const { cmdNavigation, cmdParseNavigation } = useCmdNavigation(getNavigationContainer, {
    openEmbeddedMiniProgram: MiniProgramUtils.openEmbeddedMiniProgram,
  });

  const openPage = (url: string, customParams?: object) =>
    cmdNavigation({
      action: 'NATIVE_NAVIGATION',
      data: { type: 'push', name: 'WebViewScreen', params: { url, customParams } },
    });

  const open = useOpening(
    async ({ innerAppKey, jumpUrl }: PartnerAppLink, bindsAnew: boolean) => {
      const binding = await findBinding(innerAppKey, fetchBindings);
      const isBound = binding?.isBind && !bindsAnew;
      const url = isBound ? await fetchThirdUrl({ appKey: innerAppKey, jumpUrl }) : binding?.appBoundUrl;
      return url ? { url, isBound } : undefined;
    },
    ({ url, isBound }, { type, ...link }) =>
      tellFailure(async () => {
        const kind = type || 'H5';
        if (!isBound) {
          const bindSuccess = (authCode: string) => finishBinding({ ...link, type: kind }, authCode);
          await openPage(url, { bindSuccess });
        } else if (kind === 'H5') await openPage(url);
        else if (kind === 'MINI_APP') await cmdParseNavigation(MiniProgramUtils.hanleUrlTicket(url));
      }),
    noAddress,
  );

  const [isBinding, setBinding] = useState(false);
  useWaiting(isBinding);

  // Told wherever the user is by then. `useWrite` would bring more into the start file than this needs.
  const finishBinding = (link: PartnerAppLink, authCode: string) =>
    tellFailure(async () => {
      const isStillThere = watchScreen();
      setBinding(true);
      try {
        await bindSuccess({ appKey: link.innerAppKey, authCode });
        await fetchBindings().catch(ignore);
      } finally {
        setBinding(false);
      }
      if (isStillThere() && link.jumpUrl) await handleThirdJump(link);
    });

  const handleAPPJump = (link: PartnerAppLink) =>
    link.ticketFlag ? handleThirdJump(link) : tellFailure(() => cmdParseNavigation(link.jumpUrl));

  const handleThirdJump = (link: PartnerAppLink) => open(link, false);

  const jumpThirdBind = (link: PartnerAppLink) => open(link, true);

  return { handleAPPJump, handleThirdJump, jumpThirdBind };
}

/** What is kept may be missing still, or be older than the app. Of several entries the one with a bound account counts. */
async function findBinding(innerAppKey: string, fetchBindings: () => Promise<unknown>) {
  const findKept = () => {
    const entries = readBindings(KeyValueStorage.getItem(APP_THIRD_BIND_INFO))?.filter(
      app => app.innerAppKey === innerAppKey,
    );
    return entries?.find(app => app.isBind) ?? entries?.[0];
  };
  return findKept() ?? fetchBindings().then(findKept);
}

const ignore = () => {};

/** Also in other languages: WeChat gives its reasons in English. */
async function tellFailure(step: () => Promise<unknown>) {
  try {
    await step();
  } catch (failure) {
    if (!wasTold(failure)) Toast.fail((failure as Error).message || '操作失败');
  }
}

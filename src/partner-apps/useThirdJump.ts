import type { PartnerAppLink } from '@pelloq/application';
import { MiniProgramUtils, useCmdNavigation } from '@pelloq/business/command';
import { wasErrorShown } from '@pelloq/http/core';
import { createSameScreenCheck, getNavigationContainer } from '@pelloq/navigation/container';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { useBlockScreenWhile } from '@pelloq/ui-kit/loading';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { APP_THIRD_BIND_INFO } from '../constants';
import { parsePartnerAppBindings, usePartnerAppBindingRequests } from './usePartnerAppBindingRequests';

const missingUrlText = '跳转链接为空';

/** Functions that open partner apps. If the user's account isn't bound yet, they open the binding page first. */
export function useThirdJump() {
  const { fetchThirdUrl, bindSuccess, fetchBindings } = usePartnerAppBindingRequests();
  const { cmdNavigation, cmdParseNavigation } = useCmdNavigation(getNavigationContainer, {
    openEmbeddedMiniProgram: MiniProgramUtils.openEmbeddedMiniProgram,
  });

  const openPage = (url: string, customParams?: object) =>
    cmdNavigation({
      action: 'NATIVE_NAVIGATION',
      data: { type: 'push', name: 'WebViewScreen', params: { url, customParams } },
    });

  const open = useOpenAfterRequest(
    async ({ innerAppKey, jumpUrl }: PartnerAppLink, forceBinding: boolean) => {
      const binding = await findBinding(innerAppKey, fetchBindings);
      const isBound = binding?.isBind && !forceBinding;
      const url = isBound ? await fetchThirdUrl({ appKey: innerAppKey, jumpUrl }) : binding?.appBoundUrl;
      return url ? { url, isBound } : undefined;
    },
    ({ url, isBound }, { type, ...link }) =>
      reportFailure(async () => {
        const kind = type || 'H5';
        if (!isBound) {
          const bindSuccess = (authCode: string) => finishBinding({ ...link, type: kind }, authCode);
          await openPage(url, { bindSuccess });
        } else if (kind === 'H5') await openPage(url);
        else if (kind === 'MINI_APP') await cmdParseNavigation(MiniProgramUtils.hanleUrlTicket(url));
      }),
    missingUrlText,
  );

  const [isBinding, setBinding] = useState(false);
  useBlockScreenWhile(isBinding);

  // Binds the account after the user has confirmed it on the partner's page. Shows errors even if the user has left the
  // screen. Doesn't use `useWrite`, which would enlarge the initial bundle.
  const finishBinding = (link: PartnerAppLink, authCode: string) =>
    reportFailure(async () => {
      const isStillThere = createSameScreenCheck();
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
    link.ticketFlag ? handleThirdJump(link) : reportFailure(() => cmdParseNavigation(link.jumpUrl));

  const handleThirdJump = (link: PartnerAppLink) => open(link, false);

  const jumpThirdBind = (link: PartnerAppLink) => open(link, true);

  return { handleAPPJump, handleThirdJump, jumpThirdBind };
}

/**
 * Finds the binding for an app. Reloads the list if the stored one doesn't contain the app. If there are several
 * entries, prefers one with a bound account.
 */
async function findBinding(innerAppKey: string, fetchBindings: () => Promise<unknown>) {
  const findStored = () => {
    const entries = parsePartnerAppBindings(KeyValueStorage.getItem(APP_THIRD_BIND_INFO))?.filter(
      app => app.innerAppKey === innerAppKey,
    );
    return entries?.find(app => app.isBind) ?? entries?.[0];
  };
  return findStored() ?? fetchBindings().then(findStored);
}

const ignore = () => {};

/** Runs a step and shows its error message, which can be in English when it comes from WeChat. */
async function reportFailure(step: () => Promise<unknown>) {
  try {
    await step();
  } catch (failure) {
    if (!wasErrorShown(failure)) Toast.fail((failure as Error).message || '操作失败');
  }
}

import type { PartnerAppLink } from '@pelloq/application';
import { MiniProgramUtils, useCmdNavigation } from '@pelloq/business/command';
import { useOpening } from '@pelloq/business/opening';
import { messageOf, wasTold } from '@pelloq/http/core';
import { getNavigationContainer, watchScreen } from '@pelloq/navigation/container';
import { KeyValueStorage } from '@pelloq/platform/storage';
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

  const findBinding = (innerAppKey: string) =>
    readBindings(KeyValueStorage.getItem(APP_THIRD_BIND_INFO))?.find(app => app.innerAppKey === innerAppKey);

  const openPage = (url: string, customParams?: object) =>
    cmdNavigation({
      action: 'NATIVE_NAVIGATION',
      data: { type: 'push', name: 'WebViewScreen', params: { url, customParams } },
    });

  const openBound = useOpening(
    ({ innerAppKey, jumpUrl }: PartnerAppLink) => fetchThirdUrl({ appKey: innerAppKey, jumpUrl }),
    (url, { type }) =>
      tellFailure(async () => {
        if (type === 'H5') await openPage(url);
        if (type === 'MINI_APP') await cmdParseNavigation(MiniProgramUtils.hanleUrlTicket(url));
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
    }, '操作失败');

  const handleAPPJump = (link: PartnerAppLink) =>
    link.ticketFlag ? handleThirdJump(link) : tellFailure(() => cmdParseNavigation(link.jumpUrl));

  const handleThirdJump = async (link: PartnerAppLink) =>
    findBinding(link.innerAppKey)?.isBind ? openBound(link) : jumpThirdBind(link);

  const jumpThirdBind = ({ innerAppKey, jumpUrl, type = 'H5' }: PartnerAppLink) =>
    tellFailure(async () => {
      const address = findBinding(innerAppKey)?.appBoundUrl;
      if (!address) throw new Error(noAddress);

      await openPage(address, {
        bindSuccess: (authCode: string) => finishBinding({ innerAppKey, jumpUrl, type }, authCode),
      });
    });

  return { handleAPPJump, handleThirdJump, jumpThirdBind };
}

const ignore = () => {};

async function tellFailure(step: () => Promise<unknown>, otherwise = noAddress) {
  try {
    await step();
  } catch (failure) {
    if (!wasTold(failure)) Toast.fail(messageOf(failure, otherwise));
  }
}

import type { PartnerAppLink } from '@pelloq/application';
import { MiniProgramUtils, useCmdNavigation } from '@pelloq/business/command';
import { wasTold } from '@pelloq/http/core';
import { getNavigationContainer, watchScreen } from '@pelloq/navigation/container';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef } from 'react';
import { APP_THIRD_BIND_INFO } from '../constants';
import { readBindings, usePartnerAppRequests } from './usePartnerAppRequests';

/** Opens partner apps, after binding the user's account where that is needed. */
export function useThirdJump() {
  const { fetchThirdUrl, bindSuccess, fetchBindings } = usePartnerAppRequests();
  const { cmdNavigation, cmdParseNavigation } = useCmdNavigation(getNavigationContainer, {
    openEmbeddedMiniProgram: MiniProgramUtils.openEmbeddedMiniProgram,
  });

  const presses = useRef(0);

  const findBinding = (innerAppKey: string) =>
    readBindings(KeyValueStorage.getItem(APP_THIRD_BIND_INFO)).find(app => app.innerAppKey === innerAppKey);

  const openPage = (url: string, customParams?: object) =>
    cmdNavigation({
      action: 'NATIVE_NAVIGATION',
      data: { type: 'push', name: 'WebViewScreen', params: { url, customParams } },
    });

  const handleAPPJump = (link: PartnerAppLink) =>
    link.ticketFlag ? handleThirdJump(link) : tellFailure(() => cmdParseNavigation(link.jumpUrl));

  const handleThirdJump = (link: PartnerAppLink) =>
    tellFailure(async () => {
      if (!findBinding(link.innerAppKey)?.isBind) return jumpThirdBind(link);
      presses.current += 1;
      const press = presses.current;
      const isSameScreen = watchScreen();
      const url = await fetchThirdUrl({ appKey: link.innerAppKey, jumpUrl: link.jumpUrl });
      // The address takes its time. An impatient user presses again, or goes elsewhere: only the last press opens something,
      // and nothing opens over another screen.
      if (press !== presses.current || !isSameScreen()) return;
      if (link.type === 'H5') await openPage(url);
      if (link.type === 'MINI_APP') await cmdParseNavigation(MiniProgramUtils.hanleUrlTicket(url));
    });

  const jumpThirdBind = ({ innerAppKey, jumpUrl, type = 'H5' }: PartnerAppLink) =>
    tellFailure(async () => {
      const address = findBinding(innerAppKey)?.appBoundUrl;
      if (!address) throw new Error('跳转链接为空');

      await openPage(address, {
        bindSuccess: (authCode: string) =>
          tellFailure(async () => {
            await bindSuccess({ appKey: innerAppKey, authCode });
            await fetchBindings();
            if (jumpUrl) await handleThirdJump({ innerAppKey, jumpUrl, type });
          }),
      });
    });

  return { handleAPPJump, handleThirdJump, jumpThirdBind };
}

async function tellFailure(step: () => Promise<unknown>) {
  try {
    await step();
  } catch (failure) {
    if (!wasTold(failure)) Toast.fail((failure as Error).message || '跳转链接为空');
  }
}

import { useToken } from '@pelloq/http/session';
import { preloadLazyComponent } from '@pelloq/navigation';
import { useEffect } from 'react';
import { GeneralAppRouters } from './routeTable';

/** Screens that users often open from the main screen, the most likely first. */
const likelyScreens: (keyof typeof GeneralAppRouters)[] = [
  'BussinessTenderInfo',
  'PublicTenderScreen',
  'WebViewScreen',
  'BidManageMiniApp',
  'ContractMiniApp',
  'OrderMiniApp',
  'DynamicDetailScreen',
  'MyCollected',
  'MisconductMiniApp',
  'CreditScoreMiniApp',
  'AuditCenterMiniApp',
];

/** Milliseconds before the first prefetch, so that the main screen can load its own data first. */
const startDelay = 3000;

/** Prefetches the code of likely next screens, one after another, while the app is idle. */
export function usePrefetchScreens() {
  const { isLogin } = useToken();

  useEffect(() => {
    if (!isLogin) return;
    let isActive = true;
    const timer = setTimeout(async () => {
      for (const name of likelyScreens) {
        await waitForIdle();
        if (!isActive) return;
        await preloadLazyComponent(GeneralAppRouters[name].component).catch(ignore);
      }
    }, startDelay);
    return () => {
      isActive = false;
      clearTimeout(timer);
    };
  }, [isLogin]);
}

// Some browsers don't support requestIdleCallback.
const waitForIdle = () => new Promise(resolve => (globalThis.requestIdleCallback ?? setTimeout)(resolve));

// A failed prefetch needs no handling, because the code is loaded again when the screen opens.
const ignore = () => {};

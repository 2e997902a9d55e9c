import { useToken } from '@pelloq/http/session';
import { fetchAhead } from '@pelloq/navigation';
import { useEffect } from 'react';
import { GeneralAppRouters } from './routeTable';

/** What the main screen leads to, the likeliest first. */
const likely: (keyof typeof GeneralAppRouters)[] = [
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

/** The main screen has its own data to fetch first. */
const start = 3000;

/** Fetches the code of likely next screens, one after another, while the app has nothing else to do. */
export function useLikelyScreens() {
  const { isLogin } = useToken();

  useEffect(() => {
    if (!isLogin) return;
    let isWanted = true;
    const timer = setTimeout(async () => {
      for (const name of likely) {
        await idle();
        if (!isWanted) return;
        await fetchAhead(GeneralAppRouters[name].component).catch(ignore);
      }
    }, start);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isLogin]);
}

// Not every browser tells when it is idle.
const idle = () => new Promise(resolve => (globalThis.requestIdleCallback ?? setTimeout)(resolve));

// It is fetched again when the screen opens.
const ignore = () => {};

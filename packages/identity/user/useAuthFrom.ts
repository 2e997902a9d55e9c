import { useApplicationContext } from '@pelloq/application';

const origins: Record<string, string | undefined> = { palvex: 'palvex-app', tandrel: 'tandrel-app' };

/** Returns the name under which this app is registered with the identity service. */
export function useAuthFrom() {
  const { appName, config } = useApplicationContext();
  return { AUTH_FROM: origins[appName] ?? config.tencenthuiyan.appBundleId ?? '' };
}

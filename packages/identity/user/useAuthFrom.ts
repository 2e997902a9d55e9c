import { useApplicationContext } from '@pelloq/application';

const origins: Record<string, string | undefined> = { palvex: 'palvex-app', tandrel: 'tandrel-app' };

/** The name by which the identity service knows this app. */
export function useAuthFrom() {
  const { appName, config } = useApplicationContext();
  return { AUTH_FROM: origins[appName] ?? config.tencenthuiyan.appBundleId ?? '' };
}

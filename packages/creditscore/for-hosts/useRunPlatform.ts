import { useKeyValue } from '@pelloq/platform/storage';

export const RUNPLATFORM = { app: 'app', h5: 'h5', wechat: 'wechat' } as const;
export type RunPlatform = keyof typeof RUNPLATFORM;

/**
 * Platform that this package runs on: an app, a browser or WeChat. Other apps that embed the package set it with
 * `changePlatform`.
 */
export function useRunPlatform() {
  const [platform, store] = useKeyValue('RUNPLATFORM', RUNPLATFORM.app);
  return { platform: platform as RunPlatform, changePlatform: (next: RunPlatform) => store(next) };
}

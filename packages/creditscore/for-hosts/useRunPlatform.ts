import { useKeyValue } from '@pelloq/platform/storage';

export const RUNPLATFORM = { app: 'app', h5: 'h5', wechat: 'wechat' } as const;
export type RunPlatform = keyof typeof RUNPLATFORM;

/** For the other apps that show the evaluation: what it runs in, as they have told it. */
export function useRunPlatform() {
  const [platform, store] = useKeyValue('RUNPLATFORM', RUNPLATFORM.app);
  return { platform: platform as RunPlatform, changePlatform: (next: RunPlatform) => store(next) };
}

import { Alert } from '@pelloq/platform/alert';

type Target = {
  /** URL that is checked but not used. Events are sent to the endpoint of the environment (`env`). */
  url: string;
  httpHeader: Record<string, string>;
};

export type StartOptions = Target & {
  dispatch?: (Target & { keys: string[] })[];
  apikey: string;
  env: string;
  /** Base URL of the API gateway for each environment. */
  gateways: Record<'qa' | 'stg' | 'prd', string>;
  business?: string;
  system?: string;
  module?: string;
  userType?: string;
};

type UncheckedTarget = Partial<Target> & { dispatch?: unknown; keys?: unknown };

/** Shows an alert and throws an error if the options are invalid. */
export function validateTrackingOptions({ url, httpHeader, dispatch }: UncheckedTarget) {
  if (!url?.endsWith('file-stream')) fail('url 都必须以 file-stream 结尾, tracker 升级后更改的');
  if (!httpHeader?.apikey) fail('httpHeader 中必须包含 apikey');
  if (httpHeader?.['Content-Type'] !== 'plain/text') fail('httpHeader 中必须包含 Content-Type, 且为 plain/text');
  if (dispatch === undefined) return;
  if (!Array.isArray(dispatch)) fail('dispatch 必须是数组');
  for (const target of dispatch as UncheckedTarget[]) {
    validateTrackingOptions(target);
    if (!Array.isArray(target.keys)) fail('dispatch 必须是包含keys的数组,表示这些事件上报到对应的URL');
  }
}

function fail(message: string): never {
  Alert.alert(message);
  throw new Error(message);
}

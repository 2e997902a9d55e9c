import { Alert } from '@pelloq/platform/alert';

type Target = {
  /** Only checked: events go to the environment's own endpoint. */
  url: string;
  httpHeader: Record<string, string>;
};

export type StartOptions = Target & {
  dispatch?: (Target & { keys: string[] })[];
  apikey: string;
  env: string;
  /** The API gateway of each environment: `common.baseUrl` of its settings. */
  gateways: Record<'qa' | 'stg' | 'prd', string>;
  business?: string;
  system?: string;
  module?: string;
  userType?: string;
};

type Given = Partial<Target> & { dispatch?: unknown; keys?: unknown };

/** Stops a start with options that the upload would not understand, and says which. */
export function checkStartOptions({ url, httpHeader, dispatch }: Given) {
  if (!url?.endsWith('file-stream')) refuse('url 都必须以 file-stream 结尾, tracker 升级后更改的');
  if (!httpHeader?.apikey) refuse('httpHeader 中必须包含 apikey');
  if (httpHeader?.['Content-Type'] !== 'plain/text') refuse('httpHeader 中必须包含 Content-Type, 且为 plain/text');
  if (dispatch === undefined) return;
  if (!Array.isArray(dispatch)) refuse('dispatch 必须是数组');
  for (const target of dispatch as Given[]) {
    checkStartOptions(target);
    if (!Array.isArray(target.keys)) refuse('dispatch 必须是包含keys的数组,表示这些事件上报到对应的URL');
  }
}

function refuse(message: string): never {
  Alert.alert(message);
  throw new Error(message);
}

const environments = ['dev', 'qa', 'stg', 'prd'] as const;

export type FssEnvironment = (typeof environments)[number];

let serverUrl = '';

/** Sets the base URL of the file storage service. The app calls this on start with the URL from its settings. */
export function setFssServerUrl(url: string) {
  serverUrl = url;
}

export function getFssServerUrl(env: FssEnvironment | 'custom', server?: string) {
  if (env !== 'custom') {
    if (!environments.includes(env)) throw new Error('sdk初始化失败：env类型错误');
    return serverUrl;
  }
  if (!server) throw new Error('sdk初始化失败：server字段不能为空');
  if (!/^https?:\/\/[\w-]+(\.[\w-]+)+/.test(server)) throw new Error('sdk初始化失败： server字段不合法');
  return server;
}

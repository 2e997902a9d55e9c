const environments = ['dev', 'qa', 'stg', 'prd'] as const;

export type FssEnvironment = (typeof environments)[number];

let ownServer = '';

/** The service of the environment that the app runs in, which its settings tell. */
export function setFssServer(url: string) {
  ownServer = url;
}

export function serverOf(env: FssEnvironment | 'custom', server?: string) {
  if (env !== 'custom') {
    if (!environments.includes(env)) throw new Error('sdk初始化失败：env类型错误');
    return ownServer;
  }
  if (!server) throw new Error('sdk初始化失败：server字段不能为空');
  if (!/^https?:\/\/[\w-]+(\.[\w-]+)+/.test(server)) throw new Error('sdk初始化失败： server字段不合法');
  return server;
}

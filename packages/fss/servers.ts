export type FssEnvironment = 'dev' | 'qa' | 'stg' | 'prd';

const urls: Record<FssEnvironment, string> = { dev: '', qa: '', stg: '', prd: '' };

/** Base addresses of the service, which the app takes from its settings. Development uses the one for tests. */
export function setFssServers({ qa, stg, prd }: Omit<typeof urls, 'dev'>) {
  Object.assign(urls, { dev: qa, qa, stg, prd });
}

export function serverOf(env: FssEnvironment | 'custom', server?: string) {
  if (env !== 'custom') {
    if (!Object.hasOwn(urls, env)) throw new Error('sdk初始化失败：env类型错误');
    return urls[env];
  }
  if (!server) throw new Error('sdk初始化失败：server字段不能为空');
  if (!/https?:\/\/[\w-]+(\.[\w-]+)+/.test(server)) throw new Error('sdk初始化失败： server字段不合法');
  return server;
}

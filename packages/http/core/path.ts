export type PathParameters = Record<string, string | number>;

/** Throws if the path contains a host. The token must only be sent to the client's base URL. */
export function assertPathWithoutHost(path = '') {
  if (/^(http|\/\/|\w+:)/i.test(path)) throw new Error('url 不能包含协议、域名、端口');
}

/** Replaces the placeholders of a path: "/order/:id" with { id: 7 } becomes "/order/7". */
export function fillPathParameters(template: string, parameters: PathParameters = {}) {
  return template.replace(/(^|\/):(\w+)/g, (_, slash: string, name: string) => {
    const value = String(parameters[name] ?? '');
    // An empty value, "." or ".." would change the path, even if encoded.
    if (/^\.{0,2}$/.test(value)) throw new Error(`url 缺少参数：${name}`);
    return slash + encodeURIComponent(value);
  });
}

export type PathParameters = Record<string, string | number>;

/** A path never names a host: the token goes to the client's own address only. */
export function checkPath(path = '') {
  if (/^(http|\/\/|\w+:)/i.test(path)) throw new Error('url 不能包含协议、域名、端口');
}

/** Fills "/order/:id" with { id: 7 }. */
export function fillPath(template: string, parameters: PathParameters = {}) {
  return template.replace(/(^|\/):(\w+)/g, (_, slash: string, name: string) => {
    const value = String(parameters[name] ?? '');
    // Nothing, "." and ".." would lead to another path, and encoding doesn't change that.
    if (/^\.{0,2}$/.test(value)) throw new Error(`url 缺少参数：${name}`);
    return slash + encodeURIComponent(value);
  });
}

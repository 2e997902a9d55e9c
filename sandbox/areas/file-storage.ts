import type { MiddlewareHandler } from 'hono';
import { parseBody } from 'hono/utils/body';
import settings from '../../settings/sandbox.json';
import { md5 } from '../hash';
import { addressOf, type Env, type Services } from '../services';
import type { FileStore } from './files';

/** Applications that may sign requests, with their secrets. */
const secrets: Record<string, string> = { [settings.fss.appName]: settings.fss.appSecret };

const DAY = 24 * 60 * 60;

/** The signed file-storage service. */
export function addFileStorage({ fss }: Services, store: FileStore) {
  fss.use(requireSignature);

  fss.post('/uploadHandler.fss', async c => {
    const kept = await store.keep(c);
    if (!kept) return c.json({ success: false, code: 400, message: '文件内容为空' });
    const data = { original: kept.name, title: kept.name, url: `/uploaded/${kept.key}`, hash: md5(kept.key) };
    return c.json({ success: true, code: 200, message: '上传成功', data });
  });

  fss.get('/previewHandler.fss', c => {
    const { filePath, expireInSecs = DAY } = c.req.query();
    const url = addressOf(c, 'files', filePath.replace(/^\/?/, '/'));
    return c.json({ success: true, code: 200, data: { url, end: Date.now() + Number(expireInSecs) * 1000 } });
  });

  fss.get('/downloadHandler.fss', c => c.redirect(addressOf(c, 'files', c.req.query('filePath') ?? '/')));

  fss.get('/packageStateHandler.fss', c => c.json({ success: true, code: 200, data: { progress: 100 } }));
}

/**
 * The header "sign" is the MD5 of secret, handler name, canonical text and secret, one after the other. The canonical
 * text holds the parameters (of the query, or of the form without its file) and the headers "app-name", "timestamp" and
 * "nonce": sorted by name, each as name=value, joined by "&".
 */
const requireSignature: MiddlewareHandler<Env> = async (c, next) => {
  const parameters = c.req.method === 'GET' ? c.req.query() : await parseBody(c.req.raw.clone());
  const headers = ['app-name', 'timestamp', 'nonce'].map(name => [name, c.req.header(name)] as const);
  const canonical = [...Object.entries(parameters), ...headers]
    .filter(([name]) => name !== 'file')
    .map(([name, value]) => `${name}=${value}`)
    .sort()
    .join('&');

  const secret = secrets[c.req.header('app-name') ?? ''];
  const handler = c.req.path.slice(1);
  if (secret && c.req.header('sign') === md5(secret + handler + canonical + secret)) return next();
  return c.json({ success: false, code: 403, message: '签名错误' });
};

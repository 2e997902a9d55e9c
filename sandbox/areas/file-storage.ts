import type { MiddlewareHandler } from 'hono';
import { parseBody } from 'hono/utils/body';
import settings from '../../settings/sandbox.json';
import { md5 } from '../hash';
import { type Env, getServiceUrl, type Services } from '../services';
import type { FileStore } from './files';

/** Secrets of the applications that may sign requests, by application name. */
const secrets: Record<string, string> = { [settings.fss.appName]: settings.fss.appSecret };

const DAY = 24 * 60 * 60;

/** Adds the endpoints of the file storage service. All requests have to be signed. */
export function addFileStorageRoutes({ fss }: Services, store: FileStore) {
  fss.use(requireSignature);

  fss.post('/uploadHandler.fss', async c => {
    const saved = await store.save(c);
    if (!saved) return c.json({ success: false, code: 400, message: '文件内容为空' });
    const data = { original: saved.name, title: saved.name, url: `/uploaded/${saved.key}`, hash: md5(saved.key) };
    return c.json({ success: true, code: 200, message: '上传成功', data });
  });

  fss.get('/previewHandler.fss', c => {
    const { filePath, expireInSecs = DAY } = c.req.query();
    const url = getServiceUrl(c, 'files', filePath.replace(/^\/?/, '/'));
    return c.json({ success: true, code: 200, data: { url, end: Date.now() + Number(expireInSecs) * 1000 } });
  });

  fss.get('/downloadHandler.fss', c => c.redirect(getServiceUrl(c, 'files', c.req.query('filePath') ?? '/')));

  fss.get('/packageStateHandler.fss', c => c.json({ success: true, code: 200, data: { progress: 100 } }));
}

/**
 * Checks the "sign" header, which is the MD5 hash of secret, handler name, canonical string and secret, concatenated.
 * The canonical string contains the parameters (of the query, or of the form without its file) and the headers
 * "app-name", "timestamp" and "nonce". They are sorted by name and joined with "&" as name=value.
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

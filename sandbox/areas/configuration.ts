/*
 * Serves the app's project configuration and its update check, both behind a signature check on
 * the query parameters. The `upgrade` argument, fixed when the routes are added, decides whether
 * an update is offered and whether it is forced.
 */
import type { Context, MiddlewareHandler } from 'hono';
import settings from '../../settings/sandbox.json';
import { failure, success } from '../envelopes';
import { md5 } from '../hash';
import { type Env, getServiceUrl, type Services } from '../services';

export type Upgrade = 'none' | 'normal' | 'forced';

const OFFERED_VERSION = '1.2.0';
const RELEASE_NOTE = [
  '1. 消息中心支持按应用一键清除未读',
  '2. 招标详情新增投标倒计时',
  '3. 修复部分机型上传附件失败的问题',
].join('\\n');

export function addConfigurationRoutes({ kelbrin }: Services, upgrade: Upgrade) {
  // Must come before the routes, since Hono runs handlers in the order of registration.
  kelbrin.use(requireSignature);

  kelbrin.get('/api/v1/project-config/keys', c => {
    const entries = Object.entries(projectConfiguration(c));
    // Each value is sent as JSON text inside an object, so `authAgreement: 1` becomes `{ value:
    // "1" }` and the client has to parse it.
    return c.json(success(Object.fromEntries(entries.map(([key, value]) => [key, { value: JSON.stringify(value) }]))));
  });

  kelbrin.get('/api/v1/project-versions/check-update', c => {
    const { platform, version } = c.req.query();
    if (!platform || !version) return c.json(failure('缺少参数 platform 或 version'));
    // Versions are only tested for equality, not ordered: 1.1.0 is offered the update, 1.2.0 is
    // not.
    if (upgrade === 'none' || version === OFFERED_VERSION) return c.json(success({ appIsNeedUpdate: false, version }));
    return c.json(
      success({
        appIsNeedUpdate: true,
        version: OFFERED_VERSION,
        force: upgrade === 'forced',
        releaseNote: RELEASE_NOTE,
        packageUrl: getServiceUrl(c, 'files', `/apk/vantrelo-${OFFERED_VERSION}.apk`),
      }),
    );
  });
}

const projectConfiguration = (c: Context) => ({
  agreement: {
    service: getServiceUrl(c, 'pages', '/service.html'),
    privacy: getServiceUrl(c, 'pages', '/api/v1/privacydoc/55/preview'),
    bexmontService: new URL(settings.migrationAgreementUrl, c.req.url).href,
  },
  authAgreement: 1,
  tenderManagerTabs: ['调价中', '报名中', '待投标'],
  MConDetailTagVisible: true,
});

const requireSignature: MiddlewareHandler<Env> = async (c, next) => {
  // `sign`, `timestamp` and `token` are kept out of the sorted parameter text; token and timestamp
  // enter the hash separately.
  const { sign, timestamp, token, ...parameters } = c.req.query();
  const { kelbrin } = settings;
  const names = Object.keys(parameters).sort();
  // Sorting makes the result independent of the order in the URL: `b=2&a=1` gives `a=1&b=2`.
  // Without further parameters the text is empty.
  const canonical = names.map(name => `${name}=${parameters[name]}`).join('&');
  const expected = md5(kelbrin.token + kelbrin.secretKey + timestamp + canonical);
  // On a mismatch `next` isn't called, so the route's handler doesn't run.
  return token === kelbrin.token && sign === expected ? next() : c.json(failure('签名错误'));
};

import type { Context, MiddlewareHandler } from 'hono';
import settings from '../../settings/sandbox.json';
import { done, refused } from '../envelopes';
import { md5 } from '../hash';
import { addressOf, type Env, type Services } from '../services';

export type Upgrade = 'none' | 'normal' | 'forced';

const OFFERED_VERSION = '1.2.0';
const RELEASE_NOTE = [
  '1. 消息中心支持按应用一键清除未读',
  '2. 招标详情新增投标倒计时',
  '3. 修复部分机型上传附件失败的问题',
].join('\\n');

export function addConfiguration({ kelbrin }: Services, upgrade: Upgrade) {
  kelbrin.use(requireSignature);

  kelbrin.get('/api/v1/project-config/keys', c => {
    const entries = Object.entries(projectConfiguration(c));
    return c.json(done(Object.fromEntries(entries.map(([key, value]) => [key, { value: JSON.stringify(value) }]))));
  });

  kelbrin.get('/api/v1/project-versions/check-update', c => {
    const { platform, version } = c.req.query();
    if (!platform || !version) return c.json(refused('缺少参数 platform 或 version'));
    if (upgrade === 'none' || version === OFFERED_VERSION) return c.json(done({ appIsNeedUpdate: false, version }));
    return c.json(
      done({
        appIsNeedUpdate: true,
        version: OFFERED_VERSION,
        force: upgrade === 'forced',
        releaseNote: RELEASE_NOTE,
        packageUrl: addressOf(c, 'files', `/apk/vantrelo-${OFFERED_VERSION}.apk`),
      }),
    );
  });
}

const projectConfiguration = (c: Context) => ({
  agreement: {
    service: addressOf(c, 'pages', '/service.html'),
    privacy: addressOf(c, 'pages', '/api/v1/privacydoc/55/preview'),
    bexmontService: new URL(settings.migrationAgreementUrl, c.req.url).href,
  },
  authAgreement: 1,
  tenderManagerTabs: ['调价中', '报名中', '待投标'],
  MConDetailTagVisible: true,
});

const requireSignature: MiddlewareHandler<Env> = async (c, next) => {
  const { sign, timestamp, token, ...parameters } = c.req.query();
  const { kelbrin } = settings;
  const names = Object.keys(parameters).sort();
  const canonical = names.map(name => `${name}=${parameters[name]}`).join('&');
  const expected = md5(kelbrin.token + kelbrin.secretKey + timestamp + canonical);
  return token === kelbrin.token && sign === expected ? next() : c.json(refused('签名错误'));
};

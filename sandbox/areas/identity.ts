import { randomUUID } from 'node:crypto';
import { type Account, perAccount } from '../accounts';
import { done, refused } from '../envelopes';
import type { Services } from '../services';
import { SMS_CODE, type Verification } from '../verification';
import type { FileStore } from './files';

const PERSON = '/ifs/ostrel/web/client/v1/identity/person';
const COMMON = '/ifs/ostrel/web/common/v1';
const WILL = '/api/bexmont/v1/app/common';

const ORIGINS = ['merridan', 'tandrel-app', 'palvex-app'];

type PersonForm = {
  from?: string;
  name?: string;
  idCardNumber?: string;
  phone?: string;
  code?: string;
  idCardFontFileId?: number;
  idCardBackFileId?: number;
  personIdentifyActionStartTime?: string;
  personIdentifySendVerifyCodeTime?: string;
};

/** A browser fetches the picture itself, without the user's token. */
export function addIdentityCaptcha({ gateway }: Services, verification: Verification) {
  gateway.get('/ifs/ostrel/app/common/v1/captcha/generateCaptcha', c => {
    const picture = verification.drawCaptcha(c.req.query('captchaKey') ?? '');
    return c.body(picture, 200, { 'Content-Type': 'image/png', 'Cache-Control': 'no-store' });
  });
}

/** Proves who a user is, and that a verified one means to sign. */
export function addIdentity({ gateway }: Services, files: FileStore, verification: Verification) {
  const stateOf = perAccount(() => ({
    /** Ordered face checks, with the name that each is about. */
    orders: new Map<string, string | undefined>(),
    photos: new Set<number>(),
    codeSentTo: undefined as string | undefined,
    willCodeSent: false,
  }));
  let lastPhoto = 7_300_120;

  const verify = ({ user }: Account, name: string) => Object.assign(user, { idIsVerified: 1, idRealName: name });

  function order(account: Account, name?: string) {
    const orderNo = randomUUID().replaceAll('-', '');
    stateOf(account).orders.set(orderNo, name);
    return done({ orderNo, faceId: `wb${orderNo.slice(0, 16)}` });
  }

  gateway.get('/api/bexmont/v1/app/userInfo/currentUserIdentifyInfo', c => {
    const { mobile, idIsVerified } = c.var.account.user;
    return c.json(done(idIsVerified ? { idCardType: 0, idMobile: mobile, bankPhone: '' } : {}));
  });

  gateway.post(`${PERSON}/wb/face/id`, async c => {
    const { origin = '', idCardNumber, userId, name } = await c.req.json<Record<string, string | undefined>>();
    if (!ORIGINS.includes(origin) || userId !== c.var.account.user.userId) return c.json(refused('请求来源不正确'));
    if (!name || !isIdCardNumber(idCardNumber)) return c.json(refused('姓名与身份证号不匹配'));
    return c.json(order(c.var.account, name));
  });

  gateway.get(`${PERSON}/wb/nonce/ticket`, c => {
    const { origin = '', userId } = c.req.query();
    const isKnown = ORIGINS.includes(origin) && userId === c.var.account.user.userId;
    return c.json(isKnown ? done(randomUUID()) : refused('请求来源不正确'));
  });

  gateway.get(`${PERSON}/wb/face/result`, c => {
    const name = stateOf(c.var.account).orders.get(c.req.query('orderNo') ?? '');
    if (!name) return c.json(refused('认证订单不存在'));
    verify(c.var.account, name);
    return c.json(done({ success: true, msg: '' }));
  });

  gateway.get(`${COMMON}/smsCode/personIdentity`, c => {
    const { phoneNumber, captchaKey, captchaCode } = c.req.query();
    const isRead = !captchaCode || verification.isCaptcha(captchaKey, captchaCode);
    if (!isRead) return c.json(refused('图形验证码错误'));
    if (phoneNumber !== c.var.account.user.mobile) return c.json(refused('手机号与账号不一致'));
    stateOf(c.var.account).codeSentTo = phoneNumber;
    return c.json(done(true));
  });

  gateway.post(`${COMMON}/attachment/fileUpload`, async c => {
    const { data } = await c.req.parseBody();
    const kept = await files.keep(c);
    if (!kept || typeof data !== 'string' || JSON.parse(data).bizType !== 1) return c.json(refused('文件内容为空'));
    lastPhoto++;
    stateOf(c.var.account).photos.add(lastPhoto);
    return c.json(done({ attachmentId: lastPhoto, absolutePath: kept.url, fileName: kept.name }));
  });

  gateway.post(`${PERSON}/submit`, async c => {
    const form = await c.req.json<PersonForm>();
    const { codeSentTo, photos } = stateOf(c.var.account);
    const isPhoto = (id = 0) => photos.has(id);
    if (!ORIGINS.includes(form.from ?? '')) return c.json(refused('请求来源不正确'));
    if (!form.name || !isIdCardNumber(form.idCardNumber)) return c.json(refused('姓名与身份证号不匹配'));
    if (!codeSentTo || form.phone !== codeSentTo) return c.json(refused('手机号与接收验证码的手机号不一致'));
    if (form.code !== SMS_CODE) return c.json(refused('短信验证码错误或已失效'));
    if (!isPhoto(form.idCardFontFileId) || !isPhoto(form.idCardBackFileId)) return c.json(refused('请上传身份证照片'));
    if (form.idCardFontFileId === form.idCardBackFileId) return c.json(refused('请分别上传身份证人像面和国徽面'));
    if (!form.personIdentifyActionStartTime || !form.personIdentifySendVerifyCodeTime) {
      return c.json(refused('缺少操作时间'));
    }
    verify(c.var.account, form.name);
    return c.json(done(true));
  });

  gateway.post(`${WILL}/getWBFaceId`, c => c.json(order(c.var.account)));
  gateway.post(`${WILL}/getWBNonceTicket`, c => c.json(done(randomUUID())));
  gateway.post(`${WILL}/getWBFaceResult/:orderNo`, c => {
    const isKnown = stateOf(c.var.account).orders.has(c.req.param('orderNo'));
    return c.json(isKnown ? done({ success: true, msg: '' }) : refused('认证订单不存在'));
  });

  gateway.post(`${WILL}/sendSmsVerifyCode`, c => {
    if (!c.var.account.user.idIsVerified) return c.json(refused('请先完成实名认证'));
    stateOf(c.var.account).willCodeSent = true;
    return c.json(done(true));
  });

  gateway.post(`${WILL}/verifySmsCode`, async c => {
    const { code } = await c.req.json<{ code?: string }>();
    const isRight = stateOf(c.var.account).willCodeSent && code === SMS_CODE;
    return c.json(isRight ? done(true) : refused('短信验证码错误或已失效'));
  });
}

const isIdCardNumber = (text = '') => /^(\d{15}|\d{17}[\dXx])$/.test(text);

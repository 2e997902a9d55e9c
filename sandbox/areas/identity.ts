/*
 * Simulates two ways of verifying a user: a face check, or a form with an SMS code and two photos.
 * Both end in `verify`, which marks the account's user. Each step leaves a trace in the account's
 * state that a later step checks, so the order number, the code request and the photos must come
 * before the result or the form. The routes below `WILL` confirm an intention to sign with the
 * same orders and the same code, but don't change the user. Refusals are sent as `failure` bodies
 * with status 200.
 */
import { randomUUID } from 'node:crypto';
import { type Account, memoizeByAccount } from '../accounts';
import { failure, success } from '../envelopes';
import type { Services } from '../services';
import { SMS_CODE, type Verification } from '../verification';
import type { FileStore } from './files';

const PERSON = '/ifs/ostrel/web/client/v1/identity/person';
const COMMON = '/ifs/ostrel/web/common/v1';
const WILL = '/api/bexmont/v1/app/common';

/**
 * Accepted both as `origin` in the face check and as `from` in the submitted form.
 */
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

/** Adds the endpoint for captcha images. Requires no sign-in, because browsers load images without the user's token. */
export function addIdentityCaptchaRoutes({ gateway }: Services, verification: Verification) {
  gateway.get('/ifs/ostrel/app/common/v1/captcha/generateCaptcha', c => {
    const picture = verification.createCaptcha(c.req.query('captchaKey') ?? '');
    return c.body(picture, 200, { 'Content-Type': 'image/png', 'Cache-Control': 'no-store' });
  });
}

/** Adds the endpoints for verifying a user's identity, and a verified user's intention to sign. */
export function addIdentityRoutes({ gateway }: Services, files: FileStore, verification: Verification) {
  // One request writes this state and a later one reads it, so repeated calls for an account have
  // to yield the same object.
  const getState = memoizeByAccount(() => ({
    /** Names to verify, by the order number of the face check. */
    orders: new Map<string, string | undefined>(),
    photos: new Set<number>(),
    codeSentTo: undefined as string | undefined,
    willCodeSent: false,
  }));
  // Shared by all accounts, so no two photos get the same number. The first upload gets 7300121.
  // Which account owns a photo is recorded in its `photos` set.
  let lastPhoto = 7_300_120;

  // Changes the user object in place, so later requests that read this object see the verified
  // state and the name.
  const verify = ({ user }: Account, name: string) => Object.assign(user, { idIsVerified: 1, idRealName: name });

  // Removing the hyphens from the UUID leaves 32 characters, and the face ID is `wb` plus the
  // first 16 of them. Without a name, the order is stored with the value `undefined`.
  function order(account: Account, name?: string) {
    const orderNo = randomUUID().replaceAll('-', '');
    getState(account).orders.set(orderNo, name);
    return success({ orderNo, faceId: `wb${orderNo.slice(0, 16)}` });
  }

  gateway.get('/api/bexmont/v1/app/userInfo/currentUserIdentifyInfo', c => {
    const { mobile, idIsVerified } = c.var.account.user;
    return c.json(success(idIsVerified ? { idCardType: 0, idMobile: mobile, bankPhone: '' } : {}));
  });

  gateway.post(`${PERSON}/wb/face/id`, async c => {
    const { origin = '', idCardNumber, userId, name } = await c.req.json<Record<string, string | undefined>>();
    if (!ORIGINS.includes(origin) || userId !== c.var.account.user.userId) return c.json(failure('请求来源不正确'));
    if (!name || !isIdCardNumber(idCardNumber)) return c.json(failure('姓名与身份证号不匹配'));
    return c.json(order(c.var.account, name));
  });

  gateway.get(`${PERSON}/wb/nonce/ticket`, c => {
    const { origin = '', userId } = c.req.query();
    const isKnown = ORIGINS.includes(origin) && userId === c.var.account.user.userId;
    return c.json(isKnown ? success(randomUUID()) : failure('请求来源不正确'));
  });

  gateway.get(`${PERSON}/wb/face/result`, c => {
    const name = getState(c.var.account).orders.get(c.req.query('orderNo') ?? '');
    // Refuses unknown orders and also those that `getWBFaceId` created without a name, so an order
    // for signing can't verify an identity.
    if (!name) return c.json(failure('认证订单不存在'));
    verify(c.var.account, name);
    return c.json(success({ success: true, msg: '' }));
  });

  gateway.get(`${COMMON}/smsCode/personIdentity`, c => {
    const { phoneNumber, captchaKey, captchaCode } = c.req.query();
    const isRead = !captchaCode || verification.isCaptchaSolved(captchaKey, captchaCode);
    if (!isRead) return c.json(failure('图形验证码错误'));
    if (phoneNumber !== c.var.account.user.mobile) return c.json(failure('手机号与账号不一致'));
    getState(c.var.account).codeSentTo = phoneNumber;
    return c.json(success(true));
  });

  gateway.post(`${COMMON}/attachment/fileUpload`, async c => {
    const { data } = await c.req.parseBody();
    // `save` parses the same body again to get its "file" part. This works because Hono keeps the
    // body once it has been read.
    const saved = await files.save(c);
    if (!saved || typeof data !== 'string' || JSON.parse(data).bizType !== 1) return c.json(failure('文件内容为空'));
    lastPhoto++;
    getState(c.var.account).photos.add(lastPhoto);
    return c.json(success({ attachmentId: lastPhoto, absolutePath: saved.url, fileName: saved.name }));
  });

  gateway.post(`${PERSON}/submit`, async c => {
    const form = await c.req.json<PersonForm>();
    const { codeSentTo, photos } = getState(c.var.account);
    // A missing ID becomes 0, which is in no set because the numbers start above 7,300,120.
    const isPhoto = (id = 0) => photos.has(id);
    if (!ORIGINS.includes(form.from ?? '')) return c.json(failure('请求来源不正确'));
    if (!form.name || !isIdCardNumber(form.idCardNumber)) return c.json(failure('姓名与身份证号不匹配'));
    // The first test matters when no code was requested: a form without a phone would otherwise
    // match, as both values are undefined.
    if (!codeSentTo || form.phone !== codeSentTo) return c.json(failure('手机号与接收验证码的手机号不一致'));
    if (form.code !== SMS_CODE) return c.json(failure('短信验证码错误或已失效'));
    if (!isPhoto(form.idCardFontFileId) || !isPhoto(form.idCardBackFileId)) return c.json(failure('请上传身份证照片'));
    if (form.idCardFontFileId === form.idCardBackFileId) return c.json(failure('请分别上传身份证人像面和国徽面'));
    if (!form.personIdentifyActionStartTime || !form.personIdentifySendVerifyCodeTime) {
      return c.json(failure('缺少操作时间'));
    }
    // Comes after all checks, so a refused form leaves the user unchanged.
    verify(c.var.account, form.name);
    return c.json(success(true));
  });

  gateway.post(`${WILL}/getWBFaceId`, c => c.json(order(c.var.account)));
  gateway.post(`${WILL}/getWBNonceTicket`, c => c.json(success(randomUUID())));
  gateway.post(`${WILL}/getWBFaceResult/:orderNo`, c => {
    // Uses `has` instead of `get`, because orders for signing hold no name and `get` would return
    // `undefined` for them too.
    const isKnown = getState(c.var.account).orders.has(c.req.param('orderNo'));
    return c.json(isKnown ? success({ success: true, msg: '' }) : failure('认证订单不存在'));
  });

  gateway.post(`${WILL}/sendSmsVerifyCode`, c => {
    if (!c.var.account.user.idIsVerified) return c.json(failure('请先完成实名认证'));
    // Set after the check for a verified user, so `verifySmsCode` needs no such check of its own.
    getState(c.var.account).willCodeSent = true;
    return c.json(success(true));
  });

  gateway.post(`${WILL}/verifySmsCode`, async c => {
    const { code } = await c.req.json<{ code?: string }>();
    const isRight = getState(c.var.account).willCodeSent && code === SMS_CODE;
    return c.json(isRight ? success(true) : failure('短信验证码错误或已失效'));
  });
}

/**
 * Checks the format alone: 15 digits, or 17 digits followed by a digit or X. A missing number
 * becomes an empty text and fails.
 */
const isIdCardNumber = (text = '') => /^(\d{15}|\d{17}[\dXx])$/.test(text);

/**
 * Builds the request paths from three shared prefixes. `REAL_NAME` and `WILL` use the same keys
 * for the face check, so callers can pick a group by authentication type and then read `FACE_ID`
 * or `NONCE_TICKET` from either.
 */
const person = '/ifs/ostrel/web/client/v1/identity/person';
const common = '/ifs/ostrel/web/common/v1';
const will = '/api/bexmont/v1/app/common';

/** Paths of the identity services, requested through the API gateway. */
export const AppURL = {
  AUTH: { AUTHINFO: '/api/bexmont/v1/app/userInfo/currentUserIdentifyInfo' },
  REAL_NAME: {
    FACE_ID: `${person}/wb/face/id`,
    NONCE_TICKET: `${person}/wb/nonce/ticket`,
    FACE_RESULT: `${person}/wb/face/result`,
    CAPTCHA: '/ifs/ostrel/app/common/v1/captcha/generateCaptcha',
    SMS_CODE: `${common}/smsCode/personIdentity`,
    UPLOAD: `${common}/attachment/fileUpload`,
    SUBMIT: `${person}/submit`,
  },
  WILL: {
    FACE_ID: `${will}/getWBFaceId`,
    NONCE_TICKET: `${will}/getWBNonceTicket`,
    FACE_RESULT: `${will}/getWBFaceResult/:orderNo`,
    SMS_CODE: `${will}/sendSmsVerifyCode`,
    VERIFY_CODE: `${will}/verifySmsCode`,
  },
} as const;

export const captchaPath = '/api/ostrel/sso/v1/generateCaptcha';

/** Each call gives the address of a new picture; `purpose` begins the key that the service knows it by. */
export const newCaptchaAddress = (baseUrl: string, purpose = 'MOBILE_LOGIN_CAPTCHA_', path = captchaPath) =>
  `${baseUrl}${path}?captchaKey=${purpose}${Math.random()}`;

/** The key that the service knows the picture by. */
export const captchaKeyOf = (address: string) => address.split('=')[1] ?? '';

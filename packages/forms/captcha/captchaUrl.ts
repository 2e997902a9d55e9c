export const captchaPath = '/api/ostrel/sso/v1/generateCaptcha';

/** Returns the URL of a new captcha image. `purpose` is the prefix of its random key. */
export const createCaptchaUrl = (baseUrl: string, purpose = 'MOBILE_LOGIN_CAPTCHA_', path = captchaPath) =>
  `${baseUrl}${path}?captchaKey=${purpose}${Math.random()}`;

/** Extracts the captcha's key from the image URL. The service needs it to check the user's answer. */
export const getCaptchaKeyFromUrl = (address: string) => address.split('=')[1] ?? '';

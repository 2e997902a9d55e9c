import { AppURL } from '../constants';

/** Each call gives the address of a new picture. */
export const newCaptchaAddress = (ostrelUrl: string) =>
  `${ostrelUrl}${AppURL.AUTH.CAPTCHA}?captchaKey=MOBILE_LOGIN_CAPTCHA_${Math.random()}`;

/** The key that the service knows the picture by. */
export const captchaKeyOf = (address: string) => address.split('=')[1] ?? '';

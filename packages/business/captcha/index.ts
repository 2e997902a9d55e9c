export { captchaKeyOf, newCaptchaAddress } from './address';
export { CaptchaPicture } from './CaptchaPicture';

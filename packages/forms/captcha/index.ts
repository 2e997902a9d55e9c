export { captchaKeyOf, captchaPath, newCaptchaAddress } from './address';
export { CaptchaPicture } from './CaptchaPicture';

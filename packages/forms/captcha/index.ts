export { CaptchaImageButton } from './CaptchaImageButton';
export { captchaPath, createCaptchaUrl, getCaptchaKey } from './captchaUrl';

export { CaptchaImageButton } from './CaptchaImageButton';
export { captchaPath, createCaptchaUrl, getCaptchaKeyFromUrl } from './captchaUrl';

export { isPrivacyAgreed, KEY_PRIVACY_AGREE } from './consent';
export { createSequence } from './sequence';
export { KEYS_USER_TOKEN, readToken, type UserToken, useToken, watchSignIn } from './token';

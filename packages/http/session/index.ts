export { isPrivacyAgreed, KEY_PRIVACY_AGREE } from './consent';
export { createResponseStore } from './responseStore';
export { createSameSignInCheck, KEYS_USER_TOKEN, readToken, type UserToken, useToken } from './token';

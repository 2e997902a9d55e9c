export { createAnswerStore } from './answerStore';
export { isPrivacyAgreed, KEY_PRIVACY_AGREE } from './consent';
export { KEYS_USER_TOKEN, readToken, type UserToken, useToken, watchSignIn } from './token';

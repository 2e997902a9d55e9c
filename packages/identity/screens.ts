export { FacePrivacyScreen, PhonePrivacyScreen } from './agreements/screens';
export { AuthenticationScreen, AuthenticationView } from './choice/AuthenticationScreen';
export { AuthFaceScreen, AuthFaceView } from './face/AuthFaceScreen';
export { RealNameFaceCardScreen, RealNameFaceCardView } from './face/RealNameFaceCardScreen';
export { RealNamePhoneScreen, RealNamePhoneView } from './phone/RealNamePhoneScreen';
export { AuthenticationResultScreen, AuthenticationResultView } from './result/AuthenticationResultScreen';
export { WillPhoneScreen, WillPhoneView } from './will/WillPhoneScreen';

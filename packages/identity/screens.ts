export { FacePrivacyScreen, PhonePrivacyScreen } from './agreements/screens';
export { RealNamePhoneScreen, RealNamePhoneView } from './by-phone/RealNamePhoneScreen';
export { AuthenticationScreen, AuthenticationView } from './choice/AuthenticationScreen';
export { AuthFaceScreen, AuthFaceView } from './face/AuthFaceScreen';
export { RealNameFaceCardScreen, RealNameFaceCardView } from './face/RealNameFaceCardScreen';
export { AuthenticationResultScreen, AuthenticationResultView } from './result/AuthenticationResultScreen';
export { WillPhoneScreen, WillPhoneView } from './will/WillPhoneScreen';

/** "realName" proves whose account it is, "will" that its owner means to sign. */
export type AuthType = 'realName' | 'will';
export type AuthMethod = 'face' | 'phone';

export type AuthResult =
  /** The user has left without verifying. */
  | { cancel: true }
  | {
      cancel: false;
      authType: AuthType;
      authMethod: AuthMethod;
      success: boolean;
      /** The order of a face check, or the text-message code that confirmed a will; else empty. */
      data: string;
    };

export type FaceFailure = { code?: string | number; message?: string };

/** What a verification is about. The first two name the record to be signed, the others the person. */
export type AuthExtraData = { bizCode?: string; bizType?: string | number; name?: string; idCard?: string };

/** Travels from screen to screen; each adds what the next ones need. */
export type AuthenticationScreenParams = {
  authType: AuthType;
  /** Reports a success by itself instead of waiting for a button. */
  skipSuccess?: boolean;
  /** Asks for a picture captcha before a text-message code is sent. */
  useCaptcha?: boolean;
  extraData?: AuthExtraData;
  authCallback?: (
    authType: AuthType,
    authMethod: AuthMethod,
    success: boolean,
    data: string,
    error?: FaceFailure,
  ) => void;
  cancelCallback?: () => void;
};

export type AuthenticationResultParams = AuthenticationScreenParams & {
  authMethod: AuthMethod;
  /** Whether the phone's own check passed, or the form was accepted. */
  success: boolean;
  orderNo?: string;
  error?: FaceFailure;
};

export type AuthRoutes = {
  AuthenticationScreen: AuthenticationScreenParams;
  AuthFaceScreen: AuthenticationScreenParams;
  WillPhoneScreen: AuthenticationScreenParams;
  RealNameFaceCardScreen: AuthenticationScreenParams;
  FacePrivacyScreen: undefined;
  AuthenticationResultScreen: AuthenticationResultParams;
  RealNamePhoneScreen: AuthenticationScreenParams;
  PhonePrivacyScreen: undefined;
};

/** "realName" verifies the user's identity. "will" confirms that the user intends to sign a document. */
export type AuthType = 'realName' | 'will';
export type AuthMethod = 'face' | 'phone';

export type AuthResult =
  /** The user has left without completing the verification. */
  | { cancel: true }
  | {
      cancel: false;
      authType: AuthType;
      authMethod: AuthMethod;
      success: boolean;
      /** Order number of a face check, or the SMS code that confirmed a signature. Otherwise an empty string. */
      data: string;
    };

export type FaceCheckError = { code?: string | number; message?: string };

/** Subject of a verification. `bizCode` and `bizType` identify the record to sign, `name` and `idCard` the person. */
export type AuthExtraData = { bizCode?: string; bizType?: string | number; name?: string; idCard?: string };

/** Parameters that each verification screen passes on to the next one. */
export type AuthenticationScreenParams = {
  authType: AuthType;
  /**
   * Whether to call `authCallback` automatically after a success, instead of waiting until the user presses a button.
   */
  skipSuccess?: boolean;
  /** Whether the user has to solve an image captcha before an SMS code is sent. */
  useCaptcha?: boolean;
  extraData?: AuthExtraData;
  authCallback?: (
    authType: AuthType,
    authMethod: AuthMethod,
    success: boolean,
    data: string,
    error?: FaceCheckError,
  ) => void;
  cancelCallback?: () => void;
};

export type AuthenticationResultParams = AuthenticationScreenParams & {
  authMethod: AuthMethod;
  /** Whether the face check on the phone succeeded, or the form was accepted. */
  success: boolean;
  orderNo?: string;
  error?: FaceCheckError;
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

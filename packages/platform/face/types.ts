export type FaceCheckParams = {
  userid: string;
  nonce: string;
  sign: string;
  appid: string;
  orderNo: string;
  apiVersion: string;
  faceId: string;
  sdkConfig: Record<string, unknown>;
};

export type Face = {
  /** Resolves when the check passed on the phone; rejects with an error that has a `code` and a `message`. */
  verifyFace(params: FaceCheckParams): Promise<void>;
};

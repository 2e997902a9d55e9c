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

export type FaceApi = {
  /**
   * Runs the face verification on the phone. Resolves if it passed, otherwise rejects with a `code` and a `message`.
   */
  verifyFace(params: FaceCheckParams): Promise<void>;
};

type FssErrorDetails = { code?: number; message?: string };

/** Error response of the file storage service, or an error found by the client before sending. */
export class FssError extends Error {
  readonly success = false;
  readonly code?: number;
  readonly data = undefined;

  constructor({ code, message }: FssErrorDetails, defaultMessage = '请求失败') {
    super(message || defaultMessage);
    this.code = code;
  }
}

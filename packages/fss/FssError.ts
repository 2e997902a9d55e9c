type FssRefusal = { code?: number; message?: string };

/** A refusal, of the service or of the client itself. */
export class FssError extends Error {
  readonly success = false;
  readonly code?: number;
  readonly data = undefined;

  constructor({ code, message }: FssRefusal, defaultMessage = '请求失败') {
    super(message || defaultMessage);
    this.code = code;
  }
}

/** Response envelopes of the evaluation endpoints that send their message in `message` instead of `desc`. */
export const messageSuccess = (data: unknown = null) => ({ code: 200, message: '操作成功', data });
export const messageFailure = (message: string) => ({ code: 500, message, data: null });

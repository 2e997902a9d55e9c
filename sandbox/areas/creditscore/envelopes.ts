/** For paths of the evaluation that give in `message` what its others give in `desc`. */
export const toldDone = (data: unknown = null) => ({ code: 200, message: '操作成功', data });
export const toldRefused = (message: string) => ({ code: 500, message, data: null });

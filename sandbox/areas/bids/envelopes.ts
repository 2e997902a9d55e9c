/** Response envelopes of the bid services, which send error messages in `desc`. */
export const success = (data: unknown) => ({ success: true, desc: '操作成功', data });
export const failure = (desc: string) => ({ success: false, desc, data: null });

/** The bid services give their reasons in `desc`. */
export const done = (data: unknown) => ({ success: true, desc: '操作成功', data });
export const refused = (desc: string) => ({ success: false, desc, data: null });

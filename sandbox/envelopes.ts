// Response envelopes of the services. Each endpoint sends only the fields of its own envelope, so that tests fail if
// the app relies on others.

/** Envelopes of the account, tender and master data services. */
export const success = (data: unknown = null) => ({ success: true, message: '操作成功', data });
export const failure = (message: string) => ({ success: false, message, data: null });

/** Envelopes of the home, message and evaluation services. */
export const codeSuccess = (data: unknown = null) => ({ code: 200, desc: '操作成功', data });
export const codeFailure = (desc: string, code = 500) => ({ code, desc, data: null });

/** Envelope of endpoints that return nothing but their data. */
export const dataOnly = (data: unknown) => ({ data });

export type PageQuery<Param = Record<string, never>> = { param?: Param; pageNum?: number; pageSize?: number };

export function page<Row>(rows: Row[], { pageNum = 1, pageSize = 20 }: PageQuery<unknown>) {
  const start = (pageNum - 1) * pageSize;
  return { records: rows.slice(start, start + pageSize), totalCount: rows.length };
}

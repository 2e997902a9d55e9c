// Each path answers with the envelope that is promised for it, and no more: what the app takes for granted then shows.

/** What the account, tender and master-data services answer. */
export const done = (data: unknown = null) => ({ success: true, message: '操作成功', data });
export const refused = (message: string) => ({ success: false, message, data: null });

/** What the home, message and evaluation services answer. */
export const codedDone = (data: unknown = null) => ({ code: 200, desc: '操作成功', data });
export const codedRefused = (desc: string, code = 500) => ({ code, desc, data: null });

/** For paths that promise nothing but their data. */
export const given = (data: unknown) => ({ data });

export type PageQuery<Param = Record<string, never>> = { param?: Param; pageNum?: number; pageSize?: number };

export function page<Row>(rows: Row[], { pageNum = 1, pageSize = 20 }: PageQuery<unknown>) {
  const start = (pageNum - 1) * pageSize;
  return { records: rows.slice(start, start + pageSize), totalCount: rows.length };
}

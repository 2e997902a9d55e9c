export type OpenOptions = { path: string; title?: string; fileName?: string; useCache?: boolean };
export const open = async (_: OpenOptions) => {};

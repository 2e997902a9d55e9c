/** A limit in KB, as messages name it. */
export const sizeLimitText = (limit: number) => `${Math.round(limit / 1024).toFixed(1)}M`;

/** Formats a size limit in KB for messages, such as "10.0M". */
export const formatSizeLimit = (limit: number) => `${Math.round(limit / 1024).toFixed(1)}M`;

/** A signed 32-bit hash of the text; 0 for an empty one. */
export function hashcodeByStr(text?: string) {
  let hash = 0;
  for (let index = 0; index < (text?.length ?? 0); index++) {
    hash = (Math.imul(hash, 31) + (text as string).charCodeAt(index)) | 0;
  }
  return hash;
}

/** Hash of the value's JSON text; 0 for an absent value, an empty text, 0 and false. */
export function hashcode(value?: unknown) {
  return value ? hashcodeByStr(JSON.stringify(value)) : 0;
}

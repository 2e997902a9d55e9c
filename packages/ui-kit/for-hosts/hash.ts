/** Returns a signed 32-bit hash of the string, or 0 if it is empty. */
export function hashcodeByStr(text?: string) {
  let hash = 0;
  for (let index = 0; index < (text?.length ?? 0); index++) {
    hash = (Math.imul(hash, 31) + (text as string).charCodeAt(index)) | 0;
  }
  return hash;
}

/** Returns a hash of the value's JSON string, or 0 if the value is falsy. */
export function hashcode(value?: unknown) {
  return value ? hashcodeByStr(JSON.stringify(value)) : 0;
}

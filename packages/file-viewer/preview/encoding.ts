/** Base64 of a text's characters, one byte each: those beyond Latin-1 lose their upper half. */
export function encodeBase64(text: string) {
  return btoa(text.replace(/[^\0-\xff]/g, character => String.fromCharCode(character.charCodeAt(0) & 0xff)));
}

/** Encodes a string as Base64, with one byte per character. Characters beyond Latin-1 lose their upper byte. */
export function encodeBase64(text: string) {
  return btoa(text.replace(/[^\0-\xff]/g, character => String.fromCharCode(character.charCodeAt(0) & 0xff)));
}

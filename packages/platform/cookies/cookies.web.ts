export function clearCookies() {
  for (const cookie of document.cookie.split('; ')) {
    // biome-ignore lint/suspicious/noDocumentCookie: what was set this way is cleared this way
    document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
  }
}

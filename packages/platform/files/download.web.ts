import type { DownloadOptions } from './types';

/** Downloads a whole file. The browser itself rejects a response that is shorter than its Content-Length. */
export async function download(url: string, { headers, onProgress, signal }: DownloadOptions) {
  const response = await fetch(url, { headers, signal });
  if (!response.ok) throw new Error(`Download answered with status ${response.status}`);
  if (!response.body || !onProgress) return response.blob();

  // For compressed responses, Content-Length is the compressed size, which can't be compared with the bytes received
  // here.
  const contentLength = response.headers.has('content-encoding') ? 0 : Number(response.headers.get('content-length'));
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let received = 0;
  const reader = response.body.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    parts.push(part.value);
    received += part.value.length;
    onProgress({ received, total: contentLength || undefined });
  }
  return new Blob(parts);
}

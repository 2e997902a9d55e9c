import type { DownloadOptions } from './types';

/** Fetches a whole answer; the browser itself refuses one that is shorter than announced. */
export async function download(url: string, { headers, onProgress, signal }: DownloadOptions) {
  const response = await fetch(url, { headers, signal });
  if (!response.ok) throw new Error(`Download answered with status ${response.status}`);
  if (!response.body || !onProgress) return response.blob();

  // Of a compressed answer the announced length counts other bytes than those that arrive here.
  const announced = response.headers.has('content-encoding') ? 0 : Number(response.headers.get('content-length'));
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let received = 0;
  const reader = response.body.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    parts.push(part.value);
    received += part.value.length;
    onProgress({ received, total: announced || undefined });
  }
  return new Blob(parts);
}

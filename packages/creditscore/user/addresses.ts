/*
 * Converts between stored paths and full addresses, for hosts that are bound once by
 * `createAddresses`. The functions that build file and image addresses return a value that starts
 * with `http` unchanged, so callers can pass either form.
 */
import type { GalleryFileType } from '@pelloq/media/picked-file';

export type FileHosts = { imageUrl: string; fileUrl: string; uploadFileUrl: string };

/** Turns the paths that the service stores into addresses, and back. */
export function createAddresses({ imageUrl, fileUrl, uploadFileUrl }: FileHosts) {
  const isAddress = (path: string) => path.startsWith('http');
  const resolveFileUrl = (path: string) => (isAddress(path) ? path : `${fileUrl}/${path}`);

  return {
    resolveFileUrl,
    resolveImageUrl: (path: string, format = 'p360') =>
      isAddress(path) ? path : `${imageUrl}/${path}?oss=yes&v=0&format=${format}`,
    resolveFullUrl: (path?: string) => (path ? resolveFileUrl(path) : ''),

    resolveRelationUrl(address?: string) {
      if (!address || !isAddress(address)) return address ?? '';
      const [plain] = address.split('?');
      const host = [imageUrl, fileUrl].find(base => plain.includes(base));
      return host ? plain.slice(host.length + 1) : plain;
    },

    resolveUploadUrl(kind?: GalleryFileType) {
      const isPicture = kind === 'image' || kind === 'photo';
      const action = kind === 'video' ? 'action=uploadvideo&' : isPicture ? '' : '&';
      return `${uploadFileUrl}/UploadHandler.ashx?${action}appName=quessa`;
    },
  };
}

import { useApplicationContext } from '@pelloq/application';
import type { GalleryFileType } from './picked-file';

const isAddress = (path: string) => path.startsWith('http');

/** Stored files are named by paths on the platform's file servers; screens need addresses. */
export function useResourceUrl() {
  const { fileUrl, imageUrl, uploadFileUrl } = useApplicationContext().config;

  const resolveFileUrl = (path: string) => (isAddress(path) ? path : `${fileUrl}/${path}`);

  return {
    resolveFileUrl,

    resolveImageUrl: (path: string, format = 'p360') =>
      isAddress(path) ? path : `${imageUrl}/${path}?oss=yes&v=0&format=${format}`,

    resolveFullUrl: (path?: string) => (path ? resolveFileUrl(path) : ''),

    /** Where a file of some kind is uploaded to. */
    resolveUploadUrl: (type?: GalleryFileType) =>
      `${uploadFileUrl}/UploadHandler.ashx?${uploadAction(type)}appName=quessa`,

    /** The path that an address of the file servers stands for. */
    resolveRelationUrl(url?: string) {
      if (!url || !isAddress(url)) return url ?? '';
      const address = url.split('?')[0];
      const server = [imageUrl, fileUrl].find(base => address.includes(base));
      return server === undefined ? address : address.slice(server.length + 1);
    },
  };
}

function uploadAction(type?: GalleryFileType) {
  if (type === 'image' || type === 'photo') return '';
  return type === 'video' ? 'action=uploadvideo&' : '&';
}

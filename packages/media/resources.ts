import { useApplicationContext } from '@pelloq/application';
import type { GalleryFileType } from './picked-file';

const isFullUrl = (path: string) => path.startsWith('http');

/** Converts between the relative paths that services store for files and full URLs on the file servers. */
export function useResourceUrl() {
  const { fileUrl, imageUrl, uploadFileUrl } = useApplicationContext().config;

  const resolveFileUrl = (path: string) => (isFullUrl(path) ? path : `${fileUrl}/${path}`);

  return {
    resolveFileUrl,

    resolveImageUrl: (path: string, format = 'p360') =>
      isFullUrl(path) ? path : `${imageUrl}/${path}?oss=yes&v=0&format=${format}`,

    resolveFullUrl: (path?: string) => (path ? resolveFileUrl(path) : ''),

    /** Returns the upload URL for a file type. */
    resolveUploadUrl: (type?: GalleryFileType) =>
      `${uploadFileUrl}/UploadHandler.ashx?${getUploadQuery(type)}appName=quessa`,

    /** Returns the relative path for a URL on the file servers. */
    resolveRelationUrl(url?: string) {
      if (!url || !isFullUrl(url)) return url ?? '';
      const urlWithoutQuery = url.split('?')[0];
      const server = [imageUrl, fileUrl].find(base => urlWithoutQuery.includes(base));
      return server === undefined ? urlWithoutQuery : urlWithoutQuery.slice(server.length + 1);
    },
  };
}

function getUploadQuery(type?: GalleryFileType) {
  if (type === 'image' || type === 'photo') return '';
  return type === 'video' ? 'action=uploadvideo&' : '&';
}

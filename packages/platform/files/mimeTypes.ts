/**
 * Maps lower-case file extensions to MIME types, with one generic type for everything the table
 * lacks.
 */
const mimeTypes: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
  webm: 'video/webm',
  mp3: 'audio/mpeg',
  txt: 'text/plain',
  pdf: 'application/pdf',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  ppt: 'application/vnd.ms-powerpoint',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  zip: 'application/zip',
  apk: 'application/vnd.android.package-archive',
};

export const unknownMimeType = 'application/octet-stream';

/** Returns the MIME type for a file name's extension, or `unknownMimeType`. */
export function getMimeType(filename: string) {
  // Only the last extension counts, in any case: "a.tar.ZIP" gives "zip". Without a dot,
  // `lastIndexOf` returns -1 and the whole name is looked up, so "README" ends as the unknown
  // type.
  const ending = filename.slice(filename.lastIndexOf('.') + 1).toLowerCase();
  return mimeTypes[ending] ?? unknownMimeType;
}

import type { FileToUpload, UploadRequest, UploadResult } from '@pelloq/transfer/upload';

export type PartnerAppLink = {
  innerAppKey: string;
  /** Page to open inside the partner app. Without `ticketFlag` it is a command URL for this app. */
  jumpUrl?: string;
  /** "H5" (a web page) or "MINI_APP". "PC" and "APP" can't be opened on a phone. */
  type?: string;
  /** Whether the partner app requires a linked account and a URL created for the user. */
  ticketFlag?: boolean | number;
};

export type AppUploadOptions = Pick<UploadRequest<UploadResult>, 'signal' | 'onProgress'> & {
  file: FileToUpload;
  /** URL that receives the file. Defaults to the platform's upload URL. */
  url?: string;
  extraBody?: { name: string; data: string };
  onResultHandle?: (response: { data: string }) => UploadResult;
};

import type { UploadedFile, UploadRequest, UploadResult } from '@pelloq/transfer/upload';

export type PartnerAppLink = {
  innerAppKey: string;
  /** The target inside a bound partner app; a command address for an app without `ticketFlag`. */
  jumpUrl?: string;
  /** "H5" and "MINI_APP" open; "PC" and "APP" have nothing to show on a phone. */
  type?: string;
  /** Whether the app needs a bound account and an address made for the user. */
  ticketFlag?: boolean | number;
};

export type AppUpload = Pick<UploadRequest<UploadResult>, 'signal' | 'onProgress'> & {
  file: UploadedFile;
  /** The platform's own upload address unless given. */
  url?: string;
  extraBody?: { name: string; data: string };
  onResultHandle?: (answer: { data: string }) => UploadResult;
};

import settings from '../settings/sandbox.json';

// "?sandbox=4011" names another port than the usual one.
export const origin = `http://localhost:${new URLSearchParams(window.location.search).get('sandbox') ?? 4010}`;

export const files = origin + settings.fileUrl;

/** The app's configuration, as far as the shown components read it, with whole addresses. */
export const config = {
  ...settings,
  fileUrl: files,
  imageUrl: origin + settings.imageUrl,
  uploadFileUrl: origin + settings.uploadFileUrl,
  common: { ...settings.common, prewFileHost: origin + settings.common.prewFileHost },
};

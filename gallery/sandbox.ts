import settings from '../settings/sandbox.json';

// "?sandbox=4011" in the URL selects another port than the default.
export const origin = `http://localhost:${new URLSearchParams(window.location.search).get('sandbox') ?? 4010}`;

export const files = origin + settings.fileUrl;

/** The part of the app's configuration that the displayed components use, with full URLs. */
export const config = {
  ...settings,
  fileUrl: files,
  imageUrl: origin + settings.imageUrl,
  uploadFileUrl: origin + settings.uploadFileUrl,
  common: { ...settings.common, prewFileHost: origin + settings.common.prewFileHost },
};

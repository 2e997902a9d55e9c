const label = '[a-z\\d]+(?:-+[a-z\\d]+)*';

// Each character can match in only one way. This prevents slow matching for malicious input, because commands come from
// untrusted sources.
const webAddress = new RegExp(
  `^(?:https?://)?(?:(?:${label}\\.)+[a-z]{2,}|\\d{1,3}(?:\\.\\d{1,3}){3})(?::\\d+)?` +
    '(?:/[-a-z\\d%_.~+#!]*)*(?:\\?[;&a-z\\d%_.~+=-]*)?(?:#[-a-z\\d_]*)?$',
  'i',
);

/** Validates a web URL and adds "https://" if it has no scheme. Returns undefined for anything else. */
export function toValidWebUrl(text?: string) {
  if (typeof text !== 'string' || !webAddress.test(text)) return undefined;
  return /^https?:\/\//i.test(text) ? text : `https://${text}`;
}

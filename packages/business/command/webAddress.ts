const label = '[a-z\\d]+(?:-+[a-z\\d]+)*';

// Commands come from outside: each character can match in one way only, so that no address makes the test slow.
const webAddress = new RegExp(
  `^(?:https?://)?(?:(?:${label}\\.)+[a-z]{2,}|\\d{1,3}(?:\\.\\d{1,3}){3})(?::\\d+)?` +
    '(?:/[-a-z\\d%_.~+#!]*)*(?:\\?[;&a-z\\d%_.~+=-]*)?(?:#[-a-z\\d_]*)?$',
  'i',
);

/** The address with its scheme ("https://" unless it names one), or undefined for anything but a web address. */
export function toWebAddress(text?: string) {
  if (typeof text !== 'string' || !webAddress.test(text)) return undefined;
  return /^https?:\/\//i.test(text) ? text : `https://${text}`;
}

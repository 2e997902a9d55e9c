/**
 * Contract shared by the phone and browser clipboards, where a failed copy shows as a rejected
 * promise.
 */
export type ClipboardApi = {
  copyText(text: string): Promise<void>;
};

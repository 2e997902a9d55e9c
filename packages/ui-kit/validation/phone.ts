const mobileNumber = /^1[3-9]\d{9}$/;
const landlineNumber = /^0\d{2,3}-?\d{7,8}$/;

export function verifyPhoneNumber(text?: string) {
  return !!text && (mobileNumber.test(text) || landlineNumber.test(text));
}

/** Masks the middle digits of the first eleven-digit number in the text. */
export function phoneDesensitization(text?: string) {
  return text?.replace(/(\d{3})\d{4}(\d{4})/, '$1****$2') ?? '';
}

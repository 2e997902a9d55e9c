export { hashcode as hashCode, hashcodeByStr as hashCodeByStr } from '@pelloq/ui-kit/hash';
export { colorToRGBA } from '@pelloq/ui-kit/tag';
export { phoneDesensitization, verifyIDCardNumber, verifyPhoneNumber, verifyUrlValid } from '@pelloq/ui-kit/validation';

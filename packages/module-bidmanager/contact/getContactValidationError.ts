import type { Contact } from '../records';

const mobileNumber = /^1[3-9]\d{9}$/;
const emailAddress = /^[a-zA-Z0-9_.-]+@[a-zA-Z0-9-]+(\.[a-zA-Z0-9-]+)*\.[a-zA-Z0-9]{2,20}$/;

export const checkEmail = (text: string) => emailAddress.test(text);

/** Returns the first validation error of a contact, or undefined if it is valid. */
export function getContactValidationError({ name, phone, email }: Contact) {
  if (!name?.trim()) return '联系人不能为空';
  if (!phone?.trim()) return '手机号不能为空';
  if (!mobileNumber.test(phone)) return '请输入正确的手机号';
  if (!email?.trim()) return '邮箱不能为空';
  return checkEmail(email) ? undefined : '请输入正确的邮箱';
}

/*
 * Checks which message a contact gets when fields of a valid one are replaced, including blank
 * names and the order of the checks.
 */
import { getContactValidationError } from './getContactValidationError';

const good = { name: '陈立新', phone: '13800000001', email: 'chen.li-xin_1@hengze.com.cn' };

test.each([
  [{}, undefined],
  [{ name: '', phone: '', email: '' }, '联系人不能为空'],
  [{ name: ' \u3000' }, '联系人不能为空'],
  [{ phone: undefined, email: 'x' }, '手机号不能为空'],
  [{ phone: '1380000000' }, '请输入正确的手机号'],
  [{ phone: '12800000001' }, '请输入正确的手机号'],
  [{ email: '' }, '邮箱不能为空'],
  [{ email: 'chen@hengze.c' }, '请输入正确的邮箱'],
  [{ email: `chen@hengze.${'c'.repeat(21)}` }, '请输入正确的邮箱'],
])('validates a contact with %j: %s', (changes, error) => {
  // An explicit undefined in `changes` also replaces the good value, as for `phone`.
  expect(getContactValidationError({ ...good, ...changes })).toBe(error);
});

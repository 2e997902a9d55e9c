import { verifyIDCardNumber, verifyPhoneNumber } from '@pelloq/ui-kit/validation';

export type RealNameForm = {
  name: string;
  idCardNum: string;
  phone: string;
  smsCode: string;
  /** `front` and `back` are the IDs of the uploaded ID card photos, or empty strings. */
  front: string;
  back: string;
  checked: boolean;
};

export type MissingEntry = [field: keyof RealNameForm, text: string];

/** Returns the first missing or invalid field with a message for the user, or undefined if the form is complete. */
export function checkInput({
  name,
  idCardNum,
  phone,
  smsCode,
  front,
  back,
  checked,
}: RealNameForm): MissingEntry | undefined {
  if (!name) return ['name', '请输入姓名'];
  if (!idCardNum) return ['idCardNum', '请输入身份证号'];
  if (!verifyIDCardNumber(idCardNum)) return ['idCardNum', '请输入正确的身份证号'];
  if (!phone) return ['phone', '请输入手机号'];
  if (!verifyPhoneNumber(phone)) return ['phone', '请输入正确的手机号'];
  if (!smsCode) return ['smsCode', '请输入验证码'];
  if (!front) return ['front', '请上传身份证正面照'];
  if (!back) return ['back', '请上传身份证反面照'];
  if (!checked) return ['checked', '请先阅读并同意《实名认证服务》'];
}

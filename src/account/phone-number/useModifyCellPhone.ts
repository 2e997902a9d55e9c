import { useHttpClient } from '@pelloq/http';
import { verifyPhoneNumber } from '@pelloq/ui-kit/validation';
import { md5 } from 'js-md5';
import { useRef, useState } from 'react';
import { useUserInfo } from '../../session';
import { clearLoginNameHashes } from '../../session/previousUser';
import { useAccountSmsCode } from '../useAccountSmsCode';
import { useCredentialsChange } from '../useCredentialsChange';

export function useModifyCellPhone() {
  const { user } = useUserInfo();
  const [newMobile, setNewMobile] = useState('');
  const [validText, setValidText] = useState('请输入正确的手机号码');
  const [isPhoneValid, setIsPhoneValid] = useState(true);
  const [password, setPassword] = useState('');
  const latestMobile = useRef('');

  const checkExisted = useHttpClient({
    name: 'ucenter',
    url: '/ifs/ostrel/app/client/v1/user/checkMobile/exist',
    method: 'POST',
  });
  const code = useAccountSmsCode({
    purpose: 'mobileChange',
    phoneNumber: isPhoneValid ? newMobile : '',
    checksCaptcha: true,
  });
  const { run, running } = useCredentialsChange('updateMobile', '修改手机号成功，请重新登录');

  function showError(error?: string) {
    if (error) setValidText(error);
    setIsPhoneValid(!error);
  }

  async function onChangePhone(text: string) {
    latestMobile.current = text;
    setNewMobile(text);
    // Shows no error while the number is still being typed.
    if (text.length !== 11) return;
    if (!verifyPhoneNumber(text)) return showError('请输入正确的手机号码');
    // Clears the error of the previous number first, since the check below may fail.
    showError();
    const response = await checkExisted({ data: { mobile: text } }).catch(ignore);
    // Responses can arrive out of order, so ignore those for an earlier input.
    if (latestMobile.current === text && response?.data.success && response.data.data) showError('手机号已存在');
  }

  async function updateMobile() {
    const change = { newMobile, smsCode: code.smsCode, password: md5(password), userId: user.id };
    // Another person may own the old number by the next login, so it must no longer identify this user.
    if (await run(change)) clearLoginNameHashes();
  }

  return {
    hasMobile: Boolean(user.mobile),
    newMobile,
    onChangePhone,
    isPhoneValid,
    validText,
    code,
    password,
    setPassword,
    nextBtnDisable: !(newMobile && code.captchaCode && code.smsCode && password && isPhoneValid),
    updateMobile,
    isSaving: running,
  };
}

const ignore = () => undefined;

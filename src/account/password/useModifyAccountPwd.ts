/*
 * Holds the state of the password change and offers the screen a single proceed action. That
 * action verifies the text message code until isVerified is set, and afterwards submits the new
 * password. The code stays in state across both steps because the update sends it again.
 */
import { getDataOrThrow, useHttpClient } from '@pelloq/http';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { md5 } from 'js-md5';
import { useState } from 'react';
import { useUserInfo } from '../../session';
import { useAccountSmsCode } from '../useAccountSmsCode';
import { useCredentialsChange } from '../useCredentialsChange';

export function useModifyAccountPwd() {
  const { user } = useUserInfo();
  // Nothing sets this back to false, so the second step lasts until the screen is unmounted.
  const [isVerified, setVerified] = useState(false);
  const [password, setPassword] = useState('');
  const [passwordConfirm, setPasswordConfirm] = useState('');

  const code = useAccountSmsCode({ purpose: 'passwordChange', phoneNumber: user.mobile, checksCaptcha: true });
  const { smsCode, captchaCode } = code;

  const verify = useHttpClient(
    toWriteRequest({ name: 'ucenter', url: '/ifs/ostrel/app/client/v1/user/verifySmsCode' }),
  );
  const { run: verifySmsCode, running: isVerifying } = useWrite(
    async () => {
      // Must come before setVerified: if the request or getDataOrThrow throws, the user stays on
      // the first step.
      getDataOrThrow((await verify({ data: { smsCode } })).data);
      setVerified(true);
    },
    { keepsRows: true },
  );
  const { run: update, running: isUpdating } = useCredentialsChange('updatePassword', '密码修改成功，请重新登录');

  // The comparison comes first, so two different inputs give the mismatch message even if both are
  // too short. Entering "abcdefg" twice passes it but fails the length check with 7 characters,
  // while 8 go through. The length has to be checked before hashing, as an MD5 hex string has 32
  // characters for whatever input.
  function updateModifyPwd() {
    if (password !== passwordConfirm) Toast.fail('两次输入的密码不一致');
    else if (password.length < 8) Toast.fail('新密码长度至少8位');
    else update({ smsCode, newPassword: md5(password) });
  }

  return {
    mobile: user.mobile,
    /** Whether the text message code has been verified. Only then can the user enter a new password. */
    isVerified,
    code,
    password,
    setPassword,
    passwordConfirm,
    setPasswordConfirm,
    isReady: isVerified ? password !== '' : Boolean(smsCode && captchaCode),
    isBusy: isVerifying || isUpdating,
    proceed: isVerified ? updateModifyPwd : verifySmsCode,
  };
}

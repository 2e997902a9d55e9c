import { getDataOrThrow, useHttpClient } from '@pelloq/http';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { md5 } from 'js-md5';
import { useRef, useState } from 'react';
import { AppURL } from '../../constants';
import { useUserInfo } from '../../session';

const pattern = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** Code of the e-mail address in requests that check whether another user already has the same value in a field. */
const EMAIL_FIELD = 7;

const changing = { title: '修改邮箱', button: '确认修改', done: '修改成功' };
const binding = { title: '绑定邮箱', button: '确认绑定', done: '绑定成功' };

export function useBindEmail(onDone: () => void) {
  const { user, refreshUserInfo } = useUserInfo();
  const [texts] = useState(user.email ? changing : binding);
  const [email, setEmail] = useState(user.email);
  const [password, setPassword] = useState('');
  const [isMasked, setIsMasked] = useState(true);
  const [isEmailValid, setIsEmailValid] = useState(true);
  const [hint, setHint] = useState('请输入正确的邮箱');
  const latestEmail = useRef(email);

  const checkExisted = useHttpClient({
    name: 'ucenter',
    url: '/ifs/ostrel/app/client/v1/user/checkUserFieldExisted',
    method: 'POST',
  });
  const postEmail = useHttpClient(toWriteRequest({ name: 'ucenter', url: AppURL.USER.EDIT_USER_EMAIL }));

  function changeEmail(text: string) {
    latestEmail.current = text;
    setEmail(text);
  }

  async function onCheckEmail(text: string) {
    changeEmail(text);
    if (!pattern.test(text)) {
      setHint('请输入正确的邮箱');
      setIsEmailValid(false);
      return;
    }
    // Clears the error of the previous address first, since the check below may fail.
    setIsEmailValid(true);
    const response = await checkExisted({ data: { field: text, type: EMAIL_FIELD } }).catch(ignore);
    // Responses can arrive out of order, so ignore those for an earlier input.
    if (latestEmail.current !== text || !response?.data.success || !response.data.data) return;
    setHint('邮箱已存在');
    setIsEmailValid(false);
  }

  const editUserEmail = async () =>
    getDataOrThrow((await postEmail({ data: { email, password: md5(password), userId: String(user.id) } })).data);

  const { run: save, running: isSaving } = useWrite(
    async () => {
      await editUserEmail();
      // Ignores an error while reloading the user record, because the new address has already been saved.
      await refreshUserInfo({ id: user.id, email }).catch(ignore);
      Toast.success(texts.done);
      onDone();
    },
    { keepsRows: true },
  );

  return {
    texts,
    email,
    onCheckEmail,
    clearEmail: () => changeEmail(''),
    isEmailValid,
    hint,
    password,
    setPassword,
    isMasked,
    toggleMask: () => setIsMasked(!isMasked),
    btnDisable: !email || !password,
    isSaving,
    save,
  };
}

const ignore = () => undefined;

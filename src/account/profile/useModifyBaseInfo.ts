/*
 * Holds the draft of the editable profile fields, checks it and saves a change. The draft starts
 * from the user record. A save posts the change, then hands the same change to `refreshUserInfo`
 * under the record's field names, and finally leaves the screen. The validity flags are only
 * reported here; the caller passes its verdict back to `onPressEdit`.
 */
import { getDataOrThrow, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { AppURL } from '../../constants';
import { useUserInfo } from '../../session';

/** Changed profile fields as the service expects them: `nickName` here is `nickname` in the user record. */
export type ProfileChange = { nickName?: string; qq?: string; position?: string };

export function useEditUserInfo() {
  const post = useHttpClient<ResponseEnvelope>(toWriteRequest({ name: 'ucenter', url: AppURL.USER.EDIT_USER_INFO }));
  return { editUserInfo: async (change: ProfileChange) => getDataOrThrow((await post({ data: change })).data) };
}

/** Input, validation and saving of the editable profile fields. */
export function useModifyBaseInfo() {
  const navigation = useNavigation();
  const { user, refreshUserInfo } = useUserInfo();
  const { editUserInfo } = useEditUserInfo();
  const [nickname, setNickname] = useState(user.nickname);
  const [qq, setQq] = useState(user.qq);
  const [position, setPosition] = useState(user.position);

  // `finally` also runs after a failed save, so the screen closes in either case, but not before
  // the reload has settled.
  const { run: save, running: isSaving } = useWrite(
    (change: ProfileChange) =>
      editUserInfo(change)
        // Ignores an error while reloading the user record, because the change has already been saved.
        .then(() => refreshUserInfo({ id: user.id, ...toUserRecord(change) }).catch(ignore))
        .finally(() => navigation.goBack()),
    { done: '修改成功', failed: '修改失败', sentence: reason => `修改失败${reason}`, keepsRows: true },
  );

  return {
    validInfo: {
      isNicknameValid: isNickname(nickname),
      isQQValid: isQQ(qq),
      isPositionValid: true,
    },
    nickname,
    setNickname,
    qq,
    setQq,
    position,
    setPosition,
    isSaving,
    async onPressEdit(change: ProfileChange, isValid: boolean) {
      if (isValid) await save(change);
      else Toast.warning('请输入正确的信息');
    },
  };
}

/**
 * An empty name is valid and a missing one is not. Otherwise the length must be 5 to 20, so 'abcd'
 * fails and 'abcde' passes.
 */
const isNickname = (text?: string) => text === '' || (text !== undefined && text.length >= 5 && text.length <= 20);
/**
 * `Number('')` is 0, so an empty text passes, while '12a' gives NaN and fails.
 */
const isQQ = (text?: string) => text !== undefined && !Number.isNaN(Number(text));

/**
 * Turns { nickName: 'abcde' } into { nickname: 'abcde' }; a change without `nickName`, such as {
 * qq: '123' }, goes through as it is.
 */
const toUserRecord = ({ nickName, ...change }: ProfileChange) =>
  nickName === undefined ? change : { nickname: nickName };

const ignore = () => {};

/*
 * Tests when the stored user record and a previous user's data are kept, replaced or deleted. The
 * tests run the hook and the storage functions against a network whose requests they answer by
 * hand, which lets them choose the order of responses and sign-ins. `localStorage` is shared, so
 * it is cleared before each test and then given a token.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { act, renderHook, waitFor } from '@testing-library/react';
import { clearLoginNameHashes, clearPreviousUserData } from './previousUser';
import { clearUserInfo, useUserInfo } from './userInfo';

const signIn = (accToken: string) =>
  KeyValueStorage.setItem('KEYS_USER_TOKEN', JSON.stringify({ accToken, palvexToken: '' }));

type Network = ReturnType<typeof createTestNetwork>;

async function answerUser({ requests }: Network, body: unknown) {
  await waitFor(() => expect(requests).toHaveLength(1));
  await act(async () => requests[0].respond(body));
}

function openUser() {
  const network = createTestNetwork();
  const { result } = renderHook(() => useUserInfo(), { wrapper: network.wrapper });
  return { result, network };
}

beforeEach(() => {
  localStorage.clear();
  signIn('T1');
});

// Only `data` decides whether the record is replaced, so the second answer is accepted without
// `success`. In the last two cases user 9, stored beforehand, stays. A success message isn't
// reported as an error, so the third case expects the general failure text.
test.each([
  { answer: { success: true, data: { userId: 1, name: '张三' } }, user: { userId: 1, name: '张三' } },
  { answer: { data: { userId: 1 } }, user: { userId: 1 } },
  { answer: { success: true, message: '操作成功', data: null }, user: { userId: 9 } },
  { answer: { success: false, message: '用户已停用' }, failure: '用户已停用', user: { userId: 9 } },
])('stores the user record $user after the response $answer', async ({ answer, user, failure = '当前操作失败!' }) => {
  KeyValueStorage.setItem('KEYS_USER_INFO', '{"userId":9}');
  const { result, network } = openUser();
  const refreshed = result.current.refreshUserInfo().catch((error: Error) => error.message);
  await answerUser(network, answer);
  expect(await refreshed).toBe(answer.data ? '修改成功' : failure);
  expect(result.current.user).toEqual(user);
});

test('ignores a response that arrives after another user has signed in', async () => {
  const { result, network } = openUser();
  const refreshed = result.current.refreshUserInfo().catch(() => 'dropped');
  // `refreshUserInfo` has already created its sign-in check for T1, so the new token makes the
  // check fail once the answer arrives.
  signIn('T2');
  await answerUser(network, { success: true, data: { userId: 1 } });
  expect(await refreshed).toBe('dropped');
  expect(result.current.user).toEqual({});
});

test('keeps a saved change when an older response arrives late or a reload fails', async () => {
  const old = { id: 1, nickname: '旧昵称' };
  KeyValueStorage.setItem('KEYS_USER_INFO', JSON.stringify(old));
  const { result, network } = openUser();
  // `void` keeps `act` from waiting for the response, so several requests can be open at once.
  const refresh = (change?: object) => act(async () => void result.current.refreshUserInfo(change).catch(() => {}));
  await refresh();
  await refresh({ id: 1, nickname: '新昵称' });
  expect(result.current.user.nickname).toBe('新昵称');
  // Request 0 began before the change was saved, so its step is outdated and the old nickname must
  // not return.
  await act(async () => network.requests[0].respond({ success: true, data: old }));
  await act(async () => network.requests[1].respond({}, 500));
  // The stored record has id 1, so `applyChange` ignores a change for id 2.
  await refresh({ id: 2, nickname: '别人' });
  expect(result.current.user).toEqual({ id: 1, nickname: '新昵称' });
});

test('deletes the stored data for another user, but not when the same user signs in by another name', async () => {
  clearPreviousUserData('supplier');
  // No hashes were stored yet, so the call above also deleted the token, without which
  // `refreshUserInfo` throws.
  signIn('T1');
  const { result, network } = openUser();
  const refreshed = result.current.refreshUserInfo();
  await answerUser(network, { success: true, data: { mobile: '13800000001' } });
  await refreshed;
  const personal = ['KEYS_USSER_MENU', 'KEYS_AUTH_VISIBLE', 'hqc2_1', 'a key that nobody has listed'];
  for (const key of [...personal, 'KEY_PRIVACY_AGREE']) KeyValueStorage.setItem(key, 'true');

  act(clearUserInfo);
  // Only hashes of the login names may remain after the sign-out, not the names themselves.
  expect(JSON.stringify(localStorage)).not.toMatch(/138|supplier/);
  clearPreviousUserData('13800000001');
  for (const key of personal) expect(KeyValueStorage.getItem(key)).toBe('true');

  // This name matches neither stored hash, so listed `next user` keys and the unlisted key go,
  // while the privacy consent stays.
  act(() => clearPreviousUserData('supplier2'));
  for (const key of personal) expect(KeyValueStorage.getItem(key)).toBeUndefined();
  expect(KeyValueStorage.getItem('KEY_PRIVACY_AGREE')).toBe('true');
});

// Neither case has stored hashes, so `clearUserInfo` has to derive them from a user record. In the
// second, the main record is empty and the phone number is a JSON number, which must hash like the
// same digits as text.
test.each([
  ['an expired sign-in', { KEYS_USER_INFO: '{"loginName":"supplier","mobile":"13800000001"}' }],
  ['a sign-out', { KEYS_USER_INFO: '{}', CREDIT_SCORE_KEYS_USER_INFO: '{"sysNo":7,"cellPhone":13800000001}' }],
])('keeps the data stored by an earlier version after %s, for the same user only', (_case, left) => {
  for (const name of ['13800000001', 'supplier2']) {
    localStorage.clear();
    for (const [key, text] of Object.entries({ ...left, KEYS_AUTH_VISIBLE: '1' })) KeyValueStorage.setItem(key, text);
    clearUserInfo();
    // By now the records are gone. The second call finds the hashes from the first and must leave
    // them as they are.
    clearUserInfo();
    clearPreviousUserData(name);
    expect(KeyValueStorage.getItem('KEYS_AUTH_VISIBLE')).toBe(name === 'supplier2' ? undefined : '1');
  }
});

test('deletes the stored data when the next user has a name that the last one has given up', () => {
  KeyValueStorage.setItem('KEYS_USER_INFO', '{"loginName":"supplier"}');
  KeyValueStorage.setItem('KEYS_AUTH_VISIBLE', '1');
  clearPreviousUserData('supplier');
  clearLoginNameHashes();
  // An empty list still counts as stored, so this call doesn't derive the name from a user record
  // again.
  clearUserInfo();
  clearPreviousUserData('supplier');
  expect(KeyValueStorage.getItem('KEYS_AUTH_VISIBLE')).toBeUndefined();
});

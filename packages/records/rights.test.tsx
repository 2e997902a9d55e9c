/*
 * Runs `useUserMenus` against a test network and compares the stored values with the message that
 * each reload settles with. `show` renders the hook; its `load` starts a reload, answers the
 * newest request and returns the success text or the error's message. The storage outlives a test,
 * so it is emptied before each one.
 */
import { KEYS_USER_TOKEN } from '@pelloq/http/session';
import { createTestNetwork } from '@pelloq/http/testing';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { act, renderHook } from '@testing-library/react';
import { useUserMenus } from './rights';

function show() {
  const { requests, wrapper } = createTestNetwork();
  const { result } = renderHook(() => useUserMenus(), { wrapper });

  return {
    stored: () => [result.current.menus, result.current.orgCode],
    async load(name: 'getMenus' | 'getOrgCode', body: unknown, beforeResponse?: () => void) {
      const settled = jest.fn();
      // `void` keeps `act` from waiting for the reload, which can't settle until the response is
      // sent below.
      await act(async () => void result.current[name]().then(settled, (error: Error) => settled(error.message)));
      // Runs while the request is in flight, after `load` in `rights.ts` has created its sign-in
      // check.
      beforeResponse?.();
      await act(async () => requests.at(-1)?.respond(body));
      return settled.mock.lastCall?.[0];
    },
  };
}

beforeEach(() => {
  for (const key of KeyValueStorage.getAllKeys()) KeyValueStorage.removeItem(key);
});

test('stores the rights and the organisation code of the last successful responses', async () => {
  const { stored, load } = show();
  expect(stored()).toEqual([[], '']);

  expect(await load('getMenus', { success: true, data: ['member'] })).toBe('获取权限成功');
  expect(await load('getOrgCode', { success: true, data: '000100010001' })).toBe('获取组织成功');
  expect(stored()).toEqual([['member'], '000100010001']);

  // An error without data makes `getMenus` throw before it stores anything, so the earlier rights
  // survive.
  expect(await load('getMenus', { success: false, message: '服务繁忙', data: null })).toBe('服务繁忙');
  expect(await load('getMenus', { code: 500, desc: '服务繁忙' })).toBe('服务繁忙');
  expect(await load('getOrgCode', undefined)).toBe('获取组织失败');
  expect(stored()).toEqual([['member'], '000100010001']);

  // Success without data isn't an error: it overwrites the stored values with an empty list and an
  // empty string.
  expect(await load('getMenus', { success: true, data: null })).toBe('获取权限成功');
  expect(await load('getOrgCode', { success: true })).toBe('获取组织成功');
  expect(stored()).toEqual([[], '']);
});

test('accepts an error for users without an organisation, and keeps a stored code', async () => {
  const { stored, load } = show();
  const error = { success: false, message: '未查询到组织', data: null };
  expect(await load('getOrgCode', error)).toBe('获取组织成功');
  // With no earlier code to keep, an empty string is stored.
  expect(KeyValueStorage.getItem('ORGANIZATION_MERRIDAN_CODE')).toBe('');
  await load('getOrgCode', { data: '000100010001' });
  await load('getOrgCode', error);
  expect(stored()).toEqual([[], '000100010001']);
});

test('does not store a response for the previous user', async () => {
  const { stored, load } = show();
  // A different token during the request fails the sign-in check, so the response is dropped.
  const signInAgain = () => KeyValueStorage.setItem(KEYS_USER_TOKEN, '{"accToken":"other"}');
  expect(await load('getMenus', { success: true, data: ['member'] }, signInAgain)).toBe('获取权限失败');
  expect(stored()).toEqual([[], '']);
});

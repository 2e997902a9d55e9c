/*
 * Simulates the phone's permission dialogs for both Expo modules and `PermissionsAndroid`. A test
 * sets the user's next answer in `answers`, and a request copies it to `currentAnswers`, the only
 * state that checks read. A permission that hasn't been requested is therefore not granted, even
 * if its next answer is.
 */
import type { PermissionResponse, PermissionStatus } from 'expo-modules-core';
import type { Permission as AndroidRight, PermissionStatus as AndroidStatus } from 'react-native';

/** "blocked" means denied permanently, so the system doesn't ask again. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked';

/** The user's next answer by permission. Defaults to "granted". */
const answers = new Map<string, PermissionAnswer>();
const currentAnswers = new Map<string, PermissionAnswer>();

export function setPermissionAnswer(right: string, answer: PermissionAnswer) {
  answers.set(right, answer);
  // Also forgets "blocked", which no request could otherwise replace.
  currentAnswers.delete(right);
}

export function requestPermission(right: string) {
  if (currentAnswers.get(right) !== 'blocked') currentAnswers.set(right, answers.get(right) ?? 'granted');
  return currentAnswers.get(right) as PermissionAnswer;
}

const pendingAnswers = new Map<string, Promise<void>>();

/** Keeps the system's permission dialog open until the returned function is called. */
export function delayPermissionAnswer(right: string) {
  let answer = () => {};
  // The promise runs its callback immediately, so `answer` is already the resolving function when
  // it is returned.
  pendingAnswers.set(right, new Promise(resolve => (answer = resolve)));
  return answer;
}

export const isGranted = (right: string) => currentAnswers.get(right) === 'granted';

const toResponse = (answer: PermissionAnswer | undefined): PermissionResponse => ({
  status: (answer === 'blocked' ? 'denied' : (answer ?? 'undetermined')) as PermissionStatus,
  granted: answer === 'granted',
  canAskAgain: answer !== 'blocked',
  expires: 'never',
});

export const createExpoCheck = (right: string) => async () => toResponse(currentAnswers.get(right));
export const createExpoRequest = (right: string) => async () => {
  // Without a delay, this awaits undefined and continues. The answer is read after the wait, so
  // checks give the old state while the dialog is open. `PermissionsAndroid` doesn't wait.
  await pendingAnswers.get(right);
  return toResponse(requestPermission(right));
};

const results = { granted: 'granted', denied: 'denied', blocked: 'never_ask_again' } as const;

export const PermissionsAndroid = {
  checkPermission: async (right: AndroidRight) => isGranted(right),
  requestPermission: async (right: AndroidRight): Promise<AndroidStatus> => results[requestPermission(right)],
};

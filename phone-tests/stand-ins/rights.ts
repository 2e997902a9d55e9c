import type { PermissionResponse, PermissionStatus } from 'expo-modules-core';
import type { Permission as AndroidRight, PermissionStatus as AndroidStatus } from 'react-native';

/** "blocked": refused for good, so that the system asks no more. */
export type Answer = 'granted' | 'denied' | 'blocked';

/** What the user will say; granted unless told otherwise. */
const answers = new Map<string, Answer>();
const given = new Map<string, Answer>();

export function answerRequests(right: string, answer: Answer) {
  answers.set(right, answer);
  given.delete(right);
}

export function request(right: string) {
  if (given.get(right) !== 'blocked') given.set(right, answers.get(right) ?? 'granted');
  return given.get(right) as Answer;
}

const open = new Map<string, Promise<void>>();

/** Leaves the system's question to the user open until the function that is given back is called. */
export function keepAsking(right: string) {
  let answer = () => {};
  open.set(right, new Promise(resolve => (answer = resolve)));
  return answer;
}

export const isGranted = (right: string) => given.get(right) === 'granted';

const toResponse = (answer: Answer | undefined): PermissionResponse => ({
  status: (answer === 'blocked' ? 'denied' : (answer ?? 'undetermined')) as PermissionStatus,
  granted: answer === 'granted',
  canAskAgain: answer !== 'blocked',
  expires: 'never',
});

export const checkForExpo = (right: string) => async () => toResponse(given.get(right));
export const requestForExpo = (right: string) => async () => {
  await open.get(right);
  return toResponse(request(right));
};

const results = { granted: 'granted', denied: 'denied', blocked: 'never_ask_again' } as const;

export const PermissionsAndroid = {
  checkPermission: async (right: AndroidRight) => isGranted(right),
  requestPermission: async (right: AndroidRight): Promise<AndroidStatus> => results[request(right)],
};

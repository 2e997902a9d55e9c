/*
 * Answers permission questions by looking up a `Source` for the permission, a pair of functions
 * that check and request it. The sources wrap Expo modules, Android's own permission calls or a
 * settings page, and translate the answers into the three shared states. Which source serves a
 * permission is settled once, when the module loads, from the system and its version.
 */
import { applicationId } from 'expo-application';
import { Camera } from 'expo-camera';
import { isSideLoadingEnabledAsync } from 'expo-device';
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { type GranularPermission, getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';
import { type Permission as AndroidPermission, Linking, PermissionsAndroid, Platform } from 'react-native';
import { push } from '../push';
import type { Permission, PermissionStatus, PermissionsApi } from './types';

type Source = { check(): Promise<PermissionStatus>; request(): Promise<PermissionStatus> };

const toStatus = (granted: boolean): PermissionStatus => (granted ? 'granted' : 'denied');

const granted: Source = { check: async () => 'granted', request: async () => 'granted' };

type ExpoAnswer = { granted: boolean; canAskAgain: boolean };

function fromExpo(check: () => Promise<ExpoAnswer>, request: () => Promise<ExpoAnswer>): Source {
  // A refusal counts as "blocked" only if the system won't ask again; otherwise it is "denied" and
  // a request can still succeed.
  const read = ({ granted, canAskAgain }: ExpoAnswer) => (granted || canAskAgain ? toStatus(granted) : 'blocked');
  return { check: async () => read(await check()), request: async () => read(await request()) };
}

function fromAndroid(permission: AndroidPermission): Source {
  return {
    // Android's check only answers yes or no, so a permission refused for good reads as "denied"
    // here and as "blocked" only after a request.
    check: async () => toStatus(await PermissionsAndroid.check(permission)),
    async request() {
      const answer = await PermissionsAndroid.request(permission);
      return answer === 'never_ask_again' ? 'blocked' : answer;
    },
  };
}

const installPackages: Source = {
  check: async () => toStatus(await isSideLoadingEnabledAsync()),
  async request() {
    if (!(await isSideLoadingEnabledAsync())) {
      // The user decides on a settings page, whose result doesn't tell the choice. So the state is
      // read again once the page is closed.
      await startActivityAsync(ActivityAction.MANAGE_UNKNOWN_APP_SOURCES, { data: `package:${applicationId}` });
    }
    return installPackages.check();
  },
};

/**
 * Media types for which the album permission is requested. Audio isn't included, since denying it would also deny the
 * pictures.
 */
const pictures: GranularPermission[] = ['photo', 'video'];

/**
 * Undefined outside Android, which makes the version conditions below false there.
 */
const androidVersion = Platform.OS === 'android' ? Platform.Version : undefined;

function notifications(): Source {
  // Android has this runtime permission since API level 33. In all other cases a request asks the
  // user nothing and just reports the current state.
  if (androidVersion && androidVersion >= 33) return fromAndroid('android.permission.POST_NOTIFICATIONS');
  const check = async () => toStatus(await push.areNotificationsEnabled());
  return { check, request: check };
}

const sources: Record<Permission, Source> = {
  camera: fromExpo(Camera.getCameraPermissionsAsync, Camera.requestCameraPermissionsAsync),
  microphone: fromExpo(Camera.getMicrophonePermissionsAsync, Camera.requestMicrophonePermissionsAsync),
  album: fromExpo(
    () => getPermissionsAsync(false, pictures),
    () => requestPermissionsAsync(false, pictures),
  ),
  // Android 11 and later don't require a permission for an app's own files.
  storage: androidVersion && androidVersion < 30 ? fromAndroid('android.permission.WRITE_EXTERNAL_STORAGE') : granted,
  notifications: notifications(),
  installPackages: androidVersion ? installPackages : granted,
};

export const permissions: PermissionsApi = {
  checkPermission: permission => sources[permission].check(),
  requestPermission: permission => sources[permission].request(),
  openAppSettings: () => Linking.openSettings(),
};

/*
 * Answers permission questions from the simulated phone's settings and, for the camera and
 * microphone, from the browser. A state chosen in the settings comes first for checks and requests
 * alike. Without one, a request may open the browser's prompt or let the user add pictures.
 */
import { addPicturesFromComputer } from '../album/mediaLibrary';
import { recordNativeCall, simulatedPhoneSettings } from '../browser-phone';
import type { Permission, PermissionStatus, PermissionsApi } from './types';

async function askForDevice(constraints: MediaStreamConstraints): Promise<PermissionStatus> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(constraints);
    // The stream was opened only to make the browser ask. Unless its tracks are stopped, the
    // camera or microphone stays in use.
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch (error) {
    // Errors that don't concern the permission, such as a missing camera, are reported later, when the camera opens.
    return error instanceof DOMException && error.name === 'NotAllowedError' ? 'blocked' : 'granted';
  }
}

async function queryDevice(name: 'camera' | 'microphone'): Promise<PermissionStatus> {
  const { state } = await navigator.permissions.query({ name });
  // "prompt" means that the browser can still ask, which is "denied" here, while the browser's own
  // "denied" becomes "blocked".
  return state === 'granted' ? 'granted' : state === 'prompt' ? 'denied' : 'blocked';
}

function check(permission: Permission): PermissionStatus | Promise<PermissionStatus> {
  const chosen = simulatedPhoneSettings.permissions[permission];
  if (chosen) return chosen;
  if (permission === 'camera' || permission === 'microphone') return queryDevice(permission);
  if (permission === 'notifications') return simulatedPhoneSettings.notificationsEnabled ? 'granted' : 'denied';
  return 'granted';
}

export const permissions: PermissionsApi = {
  checkPermission: async permission => check(permission),
  async requestPermission(permission) {
    recordNativeCall('permissions', 'request', permission);
    // Returns a chosen state before any real prompt can appear.
    if (simulatedPhoneSettings.permissions[permission]) return check(permission);
    if (permission === 'camera') return askForDevice({ video: true });
    if (permission === 'microphone') return askForDevice({ audio: true });
    if (permission === 'album') await addPicturesFromComputer();
    return check(permission);
  },
  openAppSettings: async () => recordNativeCall('permissions', 'openSettings'),
};

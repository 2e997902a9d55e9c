export type Permission = 'camera' | 'microphone' | 'album' | 'storage' | 'notifications' | 'installPackages';

/** "blocked" means that the system won't ask again. The user can only change it in the system's settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked';

export type PermissionsApi = {
  /** Returns the current state without asking the user. */
  checkPermission(permission: Permission): Promise<PermissionStatus>;
  requestPermission(permission: Permission): Promise<PermissionStatus>;
  /** Opens the app's page in the system settings. */
  openAppSettings(): Promise<void>;
};

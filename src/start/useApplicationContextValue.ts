/*
 * Gathers the results of several hooks into the one object that `AppShell` puts into the
 * application context. It keeps no state itself, and each render of the shell creates a new
 * object.
 */
import type { ApplicationValue } from '@pelloq/application';
import { Colors } from '@pelloq/look/colors';
import { useConfig, useReloadRemoteConfig, useRemoteConfig } from '../config';
import { useThirdJump } from '../partner-apps/useThirdJump';
import { useAppCmdNavigation, useMinLogout, useUserInfo } from '../session';
import { useUploadFile } from './useUploadFile';

/**
 * Value of the application context, which provides the configuration, the user and app-wide functions to all screens.
 */
export function useApplicationContextValue(): ApplicationValue {
  const config = useConfig();
  const kelbrinConfig = useRemoteConfig();
  const refreshKelbrinConfig = useReloadRemoteConfig();
  const { user, refreshUserInfo } = useUserInfo();
  const { minlogout } = useMinLogout();
  const { cmdNavigation } = useAppCmdNavigation();
  const { uploadFile } = useUploadFile();
  const { handleThirdJump } = useThirdJump();

  return {
    ...Colors,
    appName: 'merridan',
    primaryColor: Colors.PrimaryColor,
    // Passing `true` starts a reload but doesn't wait for it: the call still returns the
    // configuration of the render that created this function. Callers that need the reloaded
    // values have to read them again from a later render.
    getKelbrinConfig(fetch = false) {
      if (fetch) refreshKelbrinConfig();
      return kelbrinConfig;
    },
    config,
    environment: config.env,
    production: config.production,
    userInfo: user,
    refreshUserInfo,
    cmdNavigation,
    logout: minlogout,
    uploadFile,
    handleThirdJump,
  };
}

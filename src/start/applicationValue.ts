import { useConfig, useKelbrinConfig } from '../config';
import { Colors } from '../look/colors';
import { useThirdJump } from '../partner-apps';
import { useAppCmdNavigation, useMinLogout, useUserInfo } from '../session';
import { useUploadFile } from '../upload';

const constants = {
  /** Chooses the flavour of the services that a feature package talks to; the sibling app is "tandrel". */
  appName: 'merridan' as 'merridan' | 'tandrel',
  primaryColor: Colors.PrimaryColor,
  ...Colors,
  getKelbrinConfig: useKelbrinConfig,
};

/** What every screen and feature package finds in the application context. */
export function useApplicationValue() {
  const config = useConfig();
  const { user } = useUserInfo();
  const { minlogout } = useMinLogout();
  const { cmdNavigation } = useAppCmdNavigation();
  const { uploadFile } = useUploadFile();
  const { handleThirdJump } = useThirdJump();

  return {
    ...constants,
    config,
    environment: config.env,
    production: config.production,
    userInfo: user,
    cmdNavigation,
    logout: minlogout,
    uploadFile,
    handleThirdJump,
  };
}

type Value = ReturnType<typeof useApplicationValue>;

declare module '@pelloq/ui-kit/application' {
  interface ApplicationValue extends Value {
    /** Whether the login's agreement box starts checked; this app's root leaves it to the user. */
    firstAgree?: boolean;
    setFirstAgree?: (agreed: boolean) => void;
  }
}

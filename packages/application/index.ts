import type { UploadResult } from '@pelloq/transfer/upload';
import type { AppColors } from './colors';
import type { NavigationCommand } from './command';
import type { KelbrinCommonConfig } from './remoteConfig';
import type { AppUploadOptions, PartnerAppLink } from './services';
import type { AppConfig } from './settings';
import type { UserInfo } from './user';

export { ApplicationContext, type ApplicationValue, useApplicationContext } from '@pelloq/ui-kit/application';
export type { AppColors } from './colors';
export type { NavigationCommand, NavigationCommandData } from './command';
export type { KelbrinCommonConfig } from './remoteConfig';
export type { AppUploadOptions, PartnerAppLink } from './services';
export type { AppConfig, AppSettings } from './settings';
export type { UserInfo } from './user';

declare module '@pelloq/ui-kit/application' {
  /** Configuration, user data and functions that the app provides to its screens and feature packages. */
  interface ApplicationValue extends AppColors {
    /** App that hosts the feature packages. Some services expect other parameters from "tandrel", a related app. */
    appName: 'merridan' | 'tandrel';
    primaryColor: string;
    config: AppConfig;
    environment: string;
    production: boolean;
    /** Empty if no one is signed in or the user hasn't loaded yet. Use `signedInUser` to wait for the user. */
    userInfo: UserInfo;
    /**
     * Reloads `userInfo`. Pass fields that the service has already saved as `change`, including the user's `id`, to
     * show them before the reload finishes.
     */
    refreshUserInfo: (change?: UserInfo) => Promise<unknown>;
    /** Returns the stored remote configuration. With `fetch`, it is also reloaded in the background. */
    getKelbrinConfig: (fetch?: boolean) => KelbrinCommonConfig;
    cmdNavigation: (command?: NavigationCommand | null) => Promise<void>;
    logout: () => void;
    uploadFile: (upload: AppUploadOptions) => Promise<UploadResult>;
    /** Opens a partner app that requires a URL created for the current user. */
    handleThirdJump: (link: PartnerAppLink) => Promise<void>;
    /** Whether the agreement checkbox of the login screen is checked initially. Not set in this app. */
    firstAgree?: boolean;
    setFirstAgree?: (agreed: boolean) => void;
  }
}

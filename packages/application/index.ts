import type { UploadResult } from '@pelloq/transfer/upload';
import type { AppColors } from './colors';
import type { NavigationCommand } from './command';
import type { KelbrinCommonConfig } from './remoteConfig';
import type { AppUpload, PartnerAppLink } from './services';
import type { AppConfig } from './settings';
import type { UserInfo } from './user';

export { ApplicationContext, type ApplicationValue, useApplicationContext } from '@pelloq/ui-kit/application';
export type { AppColors } from './colors';
export type { CommandData, NavigationCommand } from './command';
export type { KelbrinCommonConfig } from './remoteConfig';
export type { AppUpload, PartnerAppLink } from './services';
export type { AppConfig, AppSettings } from './settings';
export type { UserInfo } from './user';

declare module '@pelloq/ui-kit/application' {
  /** What the app's root shares with its screens and feature packages. */
  interface ApplicationValue extends AppColors {
    /** Chooses the flavour of the services that a feature package talks to; the sibling app is "tandrel". */
    appName: 'merridan' | 'tandrel';
    primaryColor: string;
    config: AppConfig;
    environment: string;
    production: boolean;
    /** Empty when nobody is signed in, and until it has been loaded: what goes by it reads `userRecord` instead. */
    userInfo: UserInfo;
    /** Asks for that record anew. A `change` that was accepted, with the user's id, shows at once. */
    refreshUserInfo: (change?: UserInfo) => Promise<unknown>;
    /** The stored remote configuration; with `fetch` a newer one is asked for as well. */
    getKelbrinConfig: (fetch?: boolean) => KelbrinCommonConfig;
    cmdNavigation: (command?: NavigationCommand | null) => Promise<void>;
    logout: () => void;
    uploadFile: (upload: AppUpload) => Promise<UploadResult>;
    /** Opens a partner app that needs an address made for the user. */
    handleThirdJump: (link: PartnerAppLink) => Promise<void>;
    /** Whether the login's agreement box starts checked; this app's root leaves it to the user. */
    firstAgree?: boolean;
    setFirstAgree?: (agreed: boolean) => void;
  }
}

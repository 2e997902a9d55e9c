export type { NavigationCommand, NavigationCommandData } from '@pelloq/application';
export {
  genUrl_C,
  parse,
  setTrustedCommandHosts,
  stringify,
} from './commandUrl';
export { type MiniProgram, MiniProgramUtils } from './miniProgram';
export { toValidWebUrl } from './toValidWebUrl';
export {
  type CmdNavigationOptions,
  type CommandNavigation,
  compatScreenArgs,
  useCmdNavigation,
} from './useCmdNavigation';

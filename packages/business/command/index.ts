export type { NavigationCommand, NavigationCommandData } from '@pelloq/application';
export {
  genUrl_C,
  parse,
  setTrustedWebHosts,
  stringify,
} from './commandUrl';
export { type MiniProgram, MiniProgramUtils } from './miniProgram';
export { toWebUrl } from './toWebUrl';
export {
  type CmdNavigationOptions,
  type CommandNavigation,
  compatScreenArgs,
  useCmdNavigation,
} from './useCmdNavigation';

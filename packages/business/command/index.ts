export type { CommandData, NavigationCommand } from '@pelloq/application';
export {
  genUrl_C,
  parse,
  setWebHosts,
  stringify,
} from './commandUrl';
export { type MiniProgram, MiniProgramUtils } from './miniProgram';
export {
  type CmdNavigationOptions,
  type CommandNavigation,
  compatScreenArgs,
  useCmdNavigation,
} from './useCmdNavigation';
export { toWebAddress } from './webAddress';

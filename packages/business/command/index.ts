export {
  type CommandData,
  genUrl_C,
  type NavigationCommand,
  parse,
  setWebHosts,
  stringify,
} from './command-url';
export { type MiniProgram, MiniProgramUtils } from './mini-program';
export {
  type CmdNavigationOptions,
  type CommandNavigation,
  compatScreenArgs,
  useCmdNavigation,
} from './useCmdNavigation';

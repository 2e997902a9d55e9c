import { askVendor } from '../vendorModule';
import type { WeChat } from './types';

const name = 'WeChat';

export const weChat: WeChat = {
  isInstalled: () => askVendor(name, 'isInstalled'),
  register: app => askVendor(name, 'register', app),
  sharePage: page => askVendor(name, 'sharePage', page),
  shareImage: image => askVendor(name, 'shareImage', image),
  shareFile: file => askVendor(name, 'shareFile', file),
  launchMiniProgram: program => askVendor(name, 'launchMiniProgram', program),
};

import { callVendorModule } from '../vendorModule';
import type { WeChat } from './types';

const name = 'WeChat';

export const weChat: WeChat = {
  isInstalled: () => callVendorModule(name, 'isInstalled'),
  register: app => callVendorModule(name, 'register', app),
  sharePage: page => callVendorModule(name, 'sharePage', page),
  shareImage: image => callVendorModule(name, 'shareImage', image),
  shareFile: file => callVendorModule(name, 'shareFile', file),
  launchMiniProgram: program => callVendorModule(name, 'launchMiniProgram', program),
};

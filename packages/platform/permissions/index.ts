import { permissions } from './permissions';

export type * from './types';

export const { checkPermission, requestPermission, openAppSettings } = permissions;

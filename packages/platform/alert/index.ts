import { showAlert } from './alert';
import type { ShowAlert } from './types';

export type * from './types';

const alert: ShowAlert = (title, message, buttons = [{ text: '确定' }], options) =>
  showAlert(title, message, buttons, options);

export const Alert = { alert };

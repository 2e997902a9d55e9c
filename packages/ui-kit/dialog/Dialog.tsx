import { Overlay } from '../overlay';
import { DialogPlace } from './DialogPlace';
import { type DialogOptions, DialogView } from './DialogView';

/** Opens a dialog above the app, from anywhere; it does not depend on the screen that opened it. */
export const Dialog = {
  /** Gives what closes it, for content that answers it by itself. */
  show(options: DialogOptions) {
    const { title, message, option } = options;
    if (!title && !message) return;

    const dismiss = () => {
      Overlay.hide(key);
      option?.onDismiss?.();
    };
    const key = Overlay.show(
      <Overlay.View animated overlayOpacity={0.2} onCloseRequest={option?.cancelable === false ? undefined : dismiss}>
        <DialogPlace>
          <DialogView {...options} option={{ ...option, onDismiss: dismiss }} />
        </DialogPlace>
      </Overlay.View>,
    );
    return dismiss;
  },
};

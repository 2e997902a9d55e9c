import { Overlay } from '../overlay';
import { CenteredDialogLayout } from './CenteredDialogLayout';
import { type DialogOptions, DialogView } from './DialogView';

/**
 * Shows a dialog on top of the whole app. Can be called from anywhere. The dialog stays open when the calling screen
 * unmounts.
 */
export const Dialog = {
  /** Returns a function that closes the dialog, for custom content with buttons of its own. */
  show(options: DialogOptions) {
    const { title, message, option } = options;
    if (!title && !message) return;

    const dismiss = () => {
      Overlay.hide(key);
      option?.onDismiss?.();
    };
    const key = Overlay.show(
      <Overlay.View animated overlayOpacity={0.2} onCloseRequest={option?.cancelable === false ? undefined : dismiss}>
        <CenteredDialogLayout>
          <DialogView {...options} option={{ ...option, onDismiss: dismiss }} />
        </CenteredDialogLayout>
      </Overlay.View>,
    );
    return dismiss;
  },
};

import { View } from 'react-native';
import { Overlay } from '../overlay';
import { type ActionSheetOptions, ActionSheetView, sheetName, sheetPanel } from './ActionSheetView';

/** Opens a sheet of choices above the app, from anywhere. */
export const ActionSheet = {
  show(options: ActionSheetOptions) {
    const { option } = options;
    const dismiss = () => {
      Overlay.hide(key);
      option?.onDismiss?.();
    };
    const key = Overlay.show(
      <Overlay.PullView
        containerStyle={sheetPanel}
        overlayOpacity={0.2}
        onCloseRequest={option?.cancelable === false ? undefined : dismiss}
      >
        <View role="dialog" aria-modal aria-label={sheetName(options)}>
          <ActionSheetView {...options} option={{ ...option, onDismiss: dismiss }} />
        </View>
      </Overlay.PullView>,
    );
  },
};

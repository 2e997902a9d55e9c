import { View } from 'react-native';
import { Overlay } from '../overlay';
import {
  type ActionSheetOptions,
  ActionSheetView,
  actionSheetPanelStyle,
  getActionSheetAriaLabel,
} from './ActionSheetView';

/** Shows an action sheet on top of the whole app. Can be called from anywhere, without a component. */
export const ActionSheet = {
  show(options: ActionSheetOptions) {
    const { option } = options;
    const dismiss = () => {
      Overlay.hide(key);
      option?.onDismiss?.();
    };
    const key = Overlay.show(
      <Overlay.PullView
        containerStyle={actionSheetPanelStyle}
        overlayOpacity={0.2}
        onCloseRequest={option?.cancelable === false ? undefined : dismiss}
      >
        <View role="dialog" aria-modal aria-label={getActionSheetAriaLabel(options)}>
          <ActionSheetView {...options} option={{ ...option, onDismiss: dismiss }} />
        </View>
      </Overlay.PullView>,
    );
  },
};

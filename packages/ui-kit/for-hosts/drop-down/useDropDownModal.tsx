/*
 * Holds the visible state of a drop-down panel and returns functions that show, hide and render
 * it. `show` and `hide` only switch `visible`; useModalAnimation turns that into a phase and a
 * progress value. The panel stays rendered until the phase is 'closed', so the closing animation
 * can still be seen.
 */
import { useNativeDriver } from '@pelloq/platform/system';
import { type ReactNode, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ModalWindow } from '../../modal';
import { Backdrop } from '../../overlay/Backdrop';
import {
  createLinearAnimationFactory,
  type ModalAnimationFactory,
  useModalAnimation,
} from '../../overlay/useModalAnimation';

export type DropDownModalOptions = {
  dropDownItem?: ReactNode;
  onCloseRequest?: () => void;
  /** Height of the panel. 0 fills the screen. */
  dropDownViewHeight?: number;
  dropDownViewWidth?: number;
  animated?: boolean;
};

/**
 * The progress becomes the panel's scaleY. Its transform origin is the top edge, so that edge
 * stays in place while the rest unfolds.
 */
const unfold: ModalAnimationFactory = (progress, toValue) =>
  Animated.timing(progress, { toValue, duration: 200, easing: Easing.inOut(Easing.ease), useNativeDriver });

/** Controls a panel that expands downwards. The calling screen has to render the result of `renderDropDownModal()`. */
export function useDropDownModal({
  dropDownItem,
  onCloseRequest,
  dropDownViewHeight = 60,
  dropDownViewWidth,
  animated = true,
}: DropDownModalOptions) {
  const [visible, setVisible] = useState(false);
  const { phase, progress } = useModalAnimation({
    visible,
    motion: animated ? unfold : createLinearAnimationFactory(0),
  });

  // Shared by the caller, the back key and the backdrop, so `onCloseRequest` runs for each of
  // them, even if the panel is already hidden.
  const hide = () => {
    setVisible(false);
    onCloseRequest?.();
  };

  return {
    show: () => setVisible(true),
    hide,
    // While the panel closes, `visible` is already false and the backdrop has no press handler, so
    // another press can't request closing twice. `style` comes last and can override the margin,
    // size and transform.
    renderDropDownModal: (marginTop = 0, style?: StyleProp<ViewStyle>) =>
      phase !== 'closed' && (
        <ModalWindow active={visible} onBackPress={hide}>
          <Backdrop color="transparent" opacity={1} onPress={visible ? hide : undefined} />
          <Animated.View
            style={[
              styles.panel,
              { marginTop, width: dropDownViewWidth ?? '100%' },
              dropDownViewHeight ? { height: dropDownViewHeight } : styles.fullHeight,
              { transform: [{ scaleY: progress }] },
              style,
            ]}
          >
            {dropDownItem}
          </Animated.View>
        </ModalWindow>
      ),
  };
}

const styles = StyleSheet.create({
  panel: { alignSelf: 'center', transformOrigin: 'top', boxShadow: '0 8px 16px rgba(4, 4, 15, 0.08)' },
  fullHeight: { flex: 1 },
});

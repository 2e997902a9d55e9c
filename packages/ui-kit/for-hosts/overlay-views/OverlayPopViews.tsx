import { StyleSheet } from 'react-native';
import { OverlayView, type OverlayViewProps } from '../../overlay/OverlayView';
import { Bubble, type BubbleProps } from './Bubble';

/** An overlay that fades in with its content in the middle of the screen. */
export function OverlayPopView({ style, ...overlay }: OverlayViewProps) {
  return <OverlayView animated {...overlay} style={[styles.center, style]} />;
}

export type OverlayPopoverViewProps = Omit<OverlayViewProps, 'style'> & BubbleProps;

/** An overlay whose content stands in a bubble beside its target. */
export function OverlayPopoverView({ target, placement, offset, children, ...overlay }: OverlayPopoverViewProps) {
  return (
    <OverlayView {...overlay}>
      <Bubble target={target} placement={placement} offset={offset}>
        {children}
      </Bubble>
    </OverlayView>
  );
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
});

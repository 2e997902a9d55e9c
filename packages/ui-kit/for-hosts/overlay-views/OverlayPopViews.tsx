import { StyleSheet } from 'react-native';
import { OverlayView, type OverlayViewProps } from '../../overlay/OverlayView';
import { Bubble, type BubbleProps } from './Bubble';

/** Overlay that fades in with its content centered on the screen. */
export function OverlayPopView({ style, ...overlay }: OverlayViewProps) {
  return <OverlayView animated {...overlay} style={[styles.center, style]} />;
}

export type OverlayPopoverViewProps = Omit<OverlayViewProps, 'style'> & BubbleProps;

/** Overlay that shows its content in a bubble next to its target. */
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

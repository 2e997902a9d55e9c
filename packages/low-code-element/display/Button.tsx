/*
 * Renders a page's button and passes a press on as the node's `onClick` event. `press` sets
 * `isPosting` through the runtime's `waitForRequests`; that state blocks further presses, marks
 * the screen as submitting and feeds the delayed spinner. Without `util`, a press does nothing.
 */
import { Button as KitButton } from '@pelloq/ui-kit/button';
import { useDelayedSpinner, useMarkScreenSubmitting } from '@pelloq/ui-kit/loading';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type ElementProps, emitElementEvent, toDisplayText } from '../element';

type ButtonProps = ElementProps & {
  value?: unknown;
  hideBtn?: boolean;
  danger?: boolean;
  disabled?: boolean;
  loading?: boolean;
  shape?: string;
  type?: string;
};

export function Button(props: ButtonProps) {
  const { value, hideBtn, danger, disabled = false, shape, type = 'default', style } = props;
  const [isPosting, setPosting] = useState(false);
  const isLong = useDelayedSpinner(isPosting);
  useMarkScreenSubmitting(isPosting);
  const postedAt = useRef(0);
  const loading = Boolean(props.loading) || isLong;
  // Must stay below the hooks, since React needs the same hooks in each render, even when
  // `hideBtn` changes.
  if (hideBtn === true) return null;

  /**
   * Runs the page's click action. Ignores presses while requests of an earlier press are pending, so that nothing is
   * sent twice.
   */
  function press() {
    const pressedAt = Date.now();
    // A quick response may arrive between the two taps of a double tap.
    if (isPosting || pressedAt - postedAt.current < 500) return;
    const requests = props.util?.waitForRequests(
      () => emitElementEvent(props, 'onClick'),
      () => {
        postedAt.current = pressedAt;
        setPosting(true);
      },
    );
    requests?.then(() => setPosting(false));
  }

  // A disabled or loading button loses the outline, even with `danger`.
  const isOutlined = !disabled && !loading && (danger || type === 'default');
  return (
    <KitButton
      disabled={Boolean(disabled)}
      loading={loading}
      style={[styles.button, shape === 'round' && styles.round, isOutlined && styles.outlined, style]}
      textStyle={isOutlined && (danger ? styles.dangerText : styles.text)}
      onPress={press}
    >
      {toDisplayText(value)}
    </KitButton>
  );
}

const styles = StyleSheet.create({
  button: { margin: 8, borderRadius: 4 },
  round: { borderRadius: 99 },
  outlined: { backgroundColor: 'transparent', borderWidth: 1, borderColor: '#E1E6EC' },
  text: { color: '#363A3F' },
  dangerText: { color: '#EE2323' },
});

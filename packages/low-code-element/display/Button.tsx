import { Button as KitButton } from '@pelloq/ui-kit/button';
import { Toast } from '@pelloq/ui-kit/toast';
import { StyleSheet } from 'react-native';
import { type ElementProps, raise, toText } from '../element';
import { checkFilesOf } from '../files/unstoredFiles';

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
  const { value, hideBtn, danger, disabled = false, loading = false, shape, type = 'default', style } = props;
  if (hideBtn === true) return null;

  /** The main button sends what was entered, others may add a row or take one away. */
  function press() {
    const obstacle = type === 'primary' ? checkFilesOf(props.ruler) : undefined;
    if (obstacle) Toast.info(obstacle);
    else raise(props, 'onClick');
  }

  const isOutlined = !disabled && !loading && (danger || type === 'default');
  return (
    <KitButton
      disabled={Boolean(disabled)}
      loading={Boolean(loading)}
      style={[styles.button, shape === 'round' && styles.round, isOutlined && styles.outlined, style]}
      textStyle={isOutlined && (danger ? styles.dangerText : styles.text)}
      onPress={press}
    >
      {toText(value)}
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

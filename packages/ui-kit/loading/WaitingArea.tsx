import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHeldPresses } from '../presses';
import { Palette } from '../theme/palette';
import { Loading } from './Loading';
import { useLongWait } from './useLongWait';
import { WaitsContext } from './waits';

type WaitingAreaProps = {
  /** Points at the top that stay in use, for the way back. */
  top?: number;
  children: ReactNode;
};

/**
 * A screen. While an answer that its user waits for is on its way, it takes the presses, and says so unless something in
 * it does, such as a button that turns.
 */
export function WaitingArea({ top = 0, children }: WaitingAreaProps) {
  const [waits, setWaits] = useState(0);
  const [signs, setSigns] = useState(0);
  const [counts] = useState({ setWaits, setSigns });

  return (
    <>
      <WaitsContext value={counts}>{children}</WaitsContext>
      {waits > 0 && <Cover top={top} isSigned={signs > 0} />}
    </>
  );
}

function Cover({ top, isSigned }: { top: number; isSigned: boolean }) {
  useHeldPresses();
  const isLong = useLongWait(!isSigned);
  return (
    <View collapsable={false} style={[StyleSheet.absoluteFill, { top }]}>
      {isLong && <Loading backgroundStyle={styles.ground} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Palette.Theme.White, boxShadow: `0 2px 12px ${Palette.Ribs.Disable}` },
});

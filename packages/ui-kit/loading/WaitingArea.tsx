import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHeldPresses } from '../presses';
import { Palette } from '../theme/palette';
import { Loading } from './Loading';
import { useLongWait } from './useLongWait';
import { SignAwayContext, WaitsContext } from './waits';

export type HeldFormProps = { putSignAway: () => void };

type WaitingAreaProps = {
  /** Points at the top that stay in use, for the way back. */
  top?: number;
  /** Stands here while a form is being sent, and sees to it that the first step back only puts the sign away. */
  HeldForm?: ComponentType<HeldFormProps>;
  children: ReactNode;
};

/**
 * A screen. While an answer that its user waits for is on its way, it takes the presses, and says so unless something in
 * it does, such as a button that turns.
 */
export function WaitingArea({ top = 0, HeldForm, children }: WaitingAreaProps) {
  const [waits, setWaits] = useState(0);
  const [signs, setSigns] = useState(0);
  const [entries, setEntries] = useState(0);
  const [sendings, setSendings] = useState(0);
  const [counts] = useState({ setWaits, setSigns, setEntries, setSendings });
  const [isAway, setAway] = useState(false);
  if (isAway && sendings === 0) setAway(false);

  return (
    <>
      <WaitsContext value={counts}>
        <SignAwayContext value={isAway}>{children}</SignAwayContext>
      </WaitsContext>
      {HeldForm && entries > 0 && sendings > 0 && !isAway && <HeldForm putSignAway={() => setAway(true)} />}
      {waits > 0 && !isAway && <Cover top={top} isSigned={signs > 0} />}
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

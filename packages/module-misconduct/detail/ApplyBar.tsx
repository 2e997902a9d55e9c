import { AppButton } from '@pelloq/forms/app-button';
import { BottomBar } from '@pelloq/forms/bottom-bar';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { MisconductRoutes } from '../routes';
import type { MisconductDetail } from './record';
import { useRevertApply } from './useRevertApply';

/** Bottom bar with a button that opens the form to revert a record. Hidden when the supplier may not apply. */
export function ApplyBar({ recordNo, detail }: { recordNo: string; detail?: MisconductDetail }) {
  const navigation = useNavigation<NativeStackNavigationProp<MisconductRoutes>>();
  // Shows a pending submission, in case the user left the form before it had finished.
  const { running, isOutdated } = useRevertApply(recordNo, detail);
  if (!detail?.supCanRevert) return null;

  const { orgName, revertStatus, badBehaviorSource } = detail;
  return (
    <BottomBar>
      <AppButton
        text="申请解除"
        loading={running}
        disable={isOutdated}
        onPress={() =>
          navigation.push('MisconductApplyScreen', {
            supBadBehaviorNo: recordNo,
            orgName,
            revertStatus,
            badBehaviorSource,
          })
        }
      />
    </BottomBar>
  );
}

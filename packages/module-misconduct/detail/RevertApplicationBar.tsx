import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { MisconductRoutes } from '../routes';
import type { MisconductDetail } from './record';
import { useRevertApply } from './useRevertApply';

/**
 * Bottom bar with a button that opens the application to revert a misconduct record. Hidden when the supplier may not
 * apply.
 */
export function RevertApplicationBar({ recordNo, detail }: { recordNo: string; detail?: MisconductDetail }) {
  const navigation = useNavigation<NativeStackNavigationProp<MisconductRoutes>>();
  // The button shows a spinner while an application is being submitted, because the user may have left the form before
  // that has finished.
  const { running, isOutdated } = useRevertApply(recordNo, detail);
  if (!detail?.supCanRevert) return null;

  const { orgName, revertStatus, badBehaviorSource } = detail;
  return (
    <BottomActionBar>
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
    </BottomActionBar>
  );
}

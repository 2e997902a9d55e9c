import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useLayoutEffect, useState } from 'react';
import { HeaderTextButton } from '../look/HeaderTextButton';
import { AssessmentDetailPage } from '../records/AssessmentDetailPage';
import { AssessmentLoader } from '../records/AssessmentLoader';
import type { CreditScreenProps } from '../routes';
import { KEY_REFRESH_APPEAL_LIST } from '../service/keys';

/** Index of the flag in `button` that says whether the supplier may appeal. */
const APPEAL = 2;

export function CreditscoreSupplierDetailScreen({
  navigation,
  route,
}: CreditScreenProps<'CreditscoreSupplierDetailScreen'>) {
  const { data: row, history } = route.params;
  const [isAppealed, setAppealed] = useState(false);
  const id = row?.button?.[APPEAL] === '1' && !isAppealed ? row.id : undefined;
  // After an appeal, the displayed result is outdated. If the form of the appeal is still open above this screen, both
  // close together. If the user has already returned to this screen, only the appeal button disappears.
  useEmitter(KEY_REFRESH_APPEAL_LIST, (resultId?: number) => {
    if (resultId !== row?.id) return;
    if (navigation.isFocused()) setAppealed(true);
    else navigation.goBack();
  });

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () =>
        id !== undefined && (
          <HeaderTextButton title="申诉" onPress={() => navigation.push('InitiateComplaintScreen', { id })} />
        ),
    });
  }, [navigation, id]);

  return (
    <AssessmentLoader row={row} history={history} url="/supplier/wb/assessResult/resultDetail">
      {detail => <AssessmentDetailPage hidesRejection detail={detail} row={row} />}
    </AssessmentLoader>
  );
}

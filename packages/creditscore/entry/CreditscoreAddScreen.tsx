/*
 * Opens the assessment form either empty or filled from a draft, depending on whether the route
 * carries an id. A draft passes through two loads in sequence: first its detail, then the backfill
 * data derived from that detail. Each stage mounts the next only once its data is there, so the
 * form receives both complete.
 */
import { useDetailLoader } from '@pelloq/business/detail-loader';
import { Query, type QueryProps } from '@pelloq/ui-kit/query';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { AssessDetail, AssessSimpleDetail } from '../assessments';
import { CommonStyles } from '../look';
import type { CreditScreenProps } from '../routes';
import { useAssessDetail } from '../useAssessDetail';
import { AssessEntryForm } from './AssessEntryForm';
import { CreditscoreAddNavBar } from './CreditscoreAddNavBar';
import { useAssessBackfill } from './useAssessBackfill';

/** Assesses a supplier by one rule, or goes on with a draft. */
export function CreditscoreAddScreen({ route, navigation }: CreditScreenProps<'CreditscoreAddScreen'>) {
  const draft = route.params;
  // Compares with undefined, so an id of 0 would still open a draft.
  if (draft?.id === undefined) return <AssessEntryForm />;
  // The key remounts the component for another id, so no state of one draft carries over to the
  // next.
  return <Draft key={draft.id} draft={draft} onBackPress={() => navigation.goBack()} />;
}

type DraftProps = { draft: Partial<AssessSimpleDetail>; onBackPress: () => void };

function Draft({ draft, onBackPress }: DraftProps) {
  const { queryResult } = useAssessDetail({ assessSimpleDetail: draft });
  return (
    <Loaded queryResult={queryResult} onBackPress={onBackPress}>
      {detail => <DraftForm detail={detail} onBackPress={onBackPress} />}
    </Loaded>
  );
}

/** Without its rule a draft can't be shown. */
function DraftForm({ detail, onBackPress }: { detail: AssessDetail; onBackPress: () => void }) {
  // A separate component, because this load needs the finished detail as its input and hooks can't
  // be called conditionally.
  const { getBackfillData } = useAssessBackfill();
  const queryResult = useDetailLoader(() => getBackfillData(detail));
  return (
    <Loaded queryResult={queryResult} onBackPress={onBackPress}>
      {backfill => <AssessEntryForm draft={{ detail, backfill }} />}
    </Loaded>
  );
}

type LoadedProps<Data> = {
  queryResult: QueryProps<Data>['queryResult'];
  onBackPress: () => void;
  /**
   * Called only with truthy data. Until then the header and the query state are shown.
   */
  children: (data: Data) => ReactNode;
};

/** The form brings its own header, which the wait for it needs too. */
const Loaded = <Data,>({ queryResult, onBackPress, children }: LoadedProps<Data>) =>
  queryResult.data ? (
    children(queryResult.data)
  ) : (
    <View style={CommonStyles.container}>
      <CreditscoreAddNavBar onBackPress={onBackPress} />
      <Query queryResult={queryResult} />
    </View>
  );

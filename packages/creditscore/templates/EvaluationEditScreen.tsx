/*
 * Loads an evaluation with its template, lets the user score the items and sends the scores.
 * `Evaluation` gets the loaded data and calls `send`; the write state flows back to it as
 * `isSending`. The change log from the same response fills a separate panel, which the header
 * button opens through a ref.
 */
import { useDetailLoader } from '@pelloq/records/detail-loader';
import { useWrite } from '@pelloq/records/write';
import { Query } from '@pelloq/ui-kit/query';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { HeaderTextButton } from '../look/HeaderTextButton';
import type { CreditScreenProps } from '../routes';
import { Evaluation } from './score/Evaluation';
import { type ModifyRecordHandle, ModifyRecordModel } from './score/ModifyRecordModel';
import type { TemplateRatingRequest } from './score/scoreRecords';
import { useTemplateRatingApi } from './score/useTemplateRatingApi';

/** Screen to view or score a supplier's periodic evaluation. A template defines the items to score. */
export function EvaluationEditScreen({ navigation, route }: CreditScreenProps<'EvaluationEditScreen'>) {
  // `callBack` is optional and runs only after a successful rating. Without `isOnlyView`, the
  // screen allows scoring.
  const { type, id, ratingTemplataId, callBack, isOnlyView = false } = route.params;
  const api = useTemplateRatingApi(type, id, ratingTemplataId);
  // Also loads the template, because only the template contains the allowed scores of each item.
  const record = useDetailLoader(async () => {
    // Both requests run at the same time, and if either fails, the whole record fails to load.
    // Scores are thus never shown without their definitions.
    const [detail, template] = await Promise.all([api.result(), api.templateQuery()]);
    return { detail, definitions: template.itemVosList ?? [] };
  });
  const rating = useWrite(api.rating, {
    subject: `evaluation ${type} ${id}`,
    done: '评价成功',
    failed: '评分失败',
    // Puts the reason for the failure into the message.
    sentence: reason => `评分失败：${reason}`,
    plain: true,
  });

  const records = useRef<ModifyRecordHandle>(null);
  const logs = record.data?.detail.templateRatingResultLogResultVos;
  const hasLogs = logs?.length !== 0;

  // Sets the header before the screen is painted. It runs again when `hasLogs` changes, because
  // the button depends on the loaded data.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: type === 'company' ? '企业评分' : '项目评分',
      // The ref is read on press, not when the header is set, so the panel may be mounted later.
      headerRight: () => hasLogs && <HeaderTextButton title="修改记录" onPress={() => records.current?.show()} />,
    });
  }, [navigation, type, hasLogs]);

  // A failed write leaves the screen open, so the user can try again. After success, the opener is
  // informed before the screen closes.
  async function send(scores: TemplateRatingRequest) {
    if (!(await rating.run(scores))) return;
    callBack?.();
    navigation.goBack();
  }

  return (
    <View style={styles.screen}>
      <Query queryResult={record}>
        {record.data && (
          <Evaluation {...record.data} isOnlyView={isOnlyView} isSending={rating.running} onSend={send} />
        )}
      </Query>
      <ModifyRecordModel ref={records} data={logs ?? []} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});

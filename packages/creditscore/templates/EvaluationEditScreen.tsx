import { useDetailLoader } from '@pelloq/business/detail-loader';
import { Query } from '@pelloq/ui-kit/query';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { HeaderLink } from '../look/HeaderLink';
import type { CreditScreenProps } from '../routes';
import { Evaluation } from './score/Evaluation';
import { type ModifyRecordHandle, ModifyRecordModel } from './score/ModifyRecordModel';
import { useTemplateRatingApi } from './score/useTemplateRatingApi';

/** One supplier's evaluation by a template: read, scored item by item and sent. */
export function EvaluationEditScreen({ navigation, route }: CreditScreenProps<'EvaluationEditScreen'>) {
  const { type, id, ratingTemplataId, callBack, isOnlyView = false } = route.params;
  const api = useTemplateRatingApi(type, id, ratingTemplataId);
  const result = useDetailLoader(api.result);
  const template = useDetailLoader(api.templateQuery);
  const records = useRef<ModifyRecordHandle>(null);
  const logs = result.data?.templateRatingResultLogResultVos;
  const hasLogs = logs?.length !== 0;

  useLayoutEffect(() => {
    navigation.setOptions({
      title: type === 'company' ? '企业评分' : '项目评分',
      headerRight: () => hasLogs && <HeaderLink title="修改记录" onPress={() => records.current?.show()} />,
    });
  }, [navigation, type, hasLogs]);

  return (
    <View style={styles.screen}>
      <Query queryResult={result}>
        {result.data && (
          <Evaluation
            detail={result.data}
            definitions={template.data?.itemVosList ?? []}
            isOnlyView={isOnlyView}
            send={api.rating}
            onSent={() => {
              callBack?.();
              navigation.goBack();
            }}
          />
        )}
      </Query>
      <ModifyRecordModel ref={records} data={logs ?? []} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});

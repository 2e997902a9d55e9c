import { useDetailLoader } from '@pelloq/business/detail-loader';
import { NavBar2 } from '@pelloq/ui-kit/nav-bar';
import { Query } from '@pelloq/ui-kit/query';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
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

  return (
    <View style={styles.screen}>
      <NavBar2
        underStatusBar
        title={type === 'company' ? '企业评分' : '项目评分'}
        primaryColor={Colors.TextBlack}
        onBackPress={navigation.goBack}
        rightView={
          logs?.length !== 0 && (
            <Touchable hitSlop={12} onPress={() => records.current?.show()} style={styles.records}>
              <Text style={styles.recordsText}>修改记录</Text>
            </Touchable>
          )
        }
      />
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
  records: { paddingHorizontal: 15 },
  recordsText: { fontSize: 14, color: Colors.PrimaryFontColor },
});

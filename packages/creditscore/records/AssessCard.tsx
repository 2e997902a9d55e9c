import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors } from '../look';
import { AssessInfoRow, RecordCard } from '../look/RecordCard';
import { RuleDefinitionTip } from '../rules/RuleDefinitionTip';
import type { AssessSimpleDetail } from '../service/assessments';
import { AssessStatusEnum } from '../service/codes';
import { AssessCardButtons, type AssessCardProps } from './AssessCardButtons';
import { AppealStatusEnumColor, AssessStatusEnumColor, LIGHT_BLUE } from './statusColors';
import { useAssessButtonVisibility } from './useAssessButtonVisibility';
import { useAssessRouting } from './useAssessRouting';

export const AssessCard = (props: AssessCardProps) => <Card {...props} />;

/** The same of an assessment that the supplier has appealed against. */
export const AppealedAssessCard = (props: AssessCardProps) => (
  <Card
    {...props}
    appealTag={
      <StatusTag
        data={props.data}
        text={props.data.appealStatusDesc}
        color={AppealStatusEnumColor[props.data.appealStatus ?? 0]}
      />
    }
  />
);

function Card({ data, updateList, appealTag }: AssessCardProps & { appealTag?: ReactElement }) {
  return (
    <RecordCard>
      <Touchable role="link" onPress={useFirstAction(data)}>
        <View style={styles.header}>
          <Text numberOfLines={2} style={styles.supplier}>
            {data.supplierName || '--'}
          </Text>
          <StatusTag data={data} text={data.statusDesc} color={AssessStatusEnumColor[data.status]} />
          {appealTag}
        </View>
        <View style={styles.rule}>
          <AssessInfoRow
            title="评价规则"
            value={data.ruleName}
            info={<RuleDefinitionTip title={data.ruleName} message={data.ruleComment} />}
          />
          {data.cycleDesc && (
            <AssessTag textValue={data.cycleDesc} textStyle={styles.cycle} containerStyle={styles.cycleTag} />
          )}
        </View>
        <AssessInfoRow title="所属项目" value={data.projectName} />
        <AssessInfoRow title="数据类型" value={data.businessTypeDesc} />
        <AssessInfoRow title="评价结果" value={data.score} />
        <AssessInfoRow title="创建人" value={data.createUserName} />
      </Touchable>
      <AssessCardButtons data={data} updateList={updateList} />
    </RecordCard>
  );
}

/** What a press on the card does. */
function useFirstAction(data: AssessSimpleDetail) {
  const visible = useAssessButtonVisibility(data);
  const { editPressed, detailPressed, historyPressed, confirmPressed } = useAssessRouting(data);
  if (visible.editVisible) return editPressed;
  if (visible.detailVisible) return detailPressed;
  if (visible.historyVisible) return historyPressed;
  if (visible.toConfirmVisible) return confirmPressed;
}

type StatusTagProps = { data: AssessSimpleDetail; text?: string; color?: string };

const StatusTag = ({ data, text, color = Colors.White }: StatusTagProps) => (
  <AssessTag
    textValue={text}
    textStyle={data.status === AssessStatusEnum.Draft && styles.draft}
    containerStyle={{ backgroundColor: color }}
  />
);

type AssessTagProps = { textValue?: string; textStyle?: StyleProp<TextStyle>; containerStyle?: StyleProp<ViewStyle> };

const AssessTag = ({ textValue, textStyle, containerStyle }: AssessTagProps) => (
  <View style={[styles.tag, containerStyle]}>
    <Text numberOfLines={1} style={[styles.tagText, textStyle]}>
      {textValue}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  supplier: { flex: 1, fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  tag: { paddingHorizontal: 6, borderRadius: 4 },
  tagText: { fontSize: 12, lineHeight: 20, color: Colors.White },
  draft: { color: Colors.LinkColor },
  rule: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  cycle: { color: Colors.LinkColor },
  cycleTag: { marginTop: 8, backgroundColor: LIGHT_BLUE },
});

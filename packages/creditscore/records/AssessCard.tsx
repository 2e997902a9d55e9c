/*
 * Turns one assessment into a list card whose tags, buttons and press action follow from its data.
 * Both exported cards delegate to the same inner card; the appealed variant only hands it a second
 * status tag. The visibility hook decides which actions exist and the routing hook supplies their
 * handlers. The card uses both to choose its own press handler, while the button row looks them up
 * again for itself.
 */
import { RecordCard } from '@pelloq/records/record-card';
import { Text } from '@pelloq/ui-kit/text';
import { Fragment, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors } from '../look';
import { RuleDefinitionTip } from '../rules/RuleDefinitionTip';
import type { AssessSimpleDetail } from '../service/assessments';
import { AssessStatusEnum } from '../service/codes';
import { AssessCardButtons, type AssessCardProps } from './AssessCardButtons';
import { AppealStatusEnumColor, AssessStatusEnumColor, LIGHT_BLUE } from './statusColors';
import { useAssessButtonVisibility } from './useAssessButtonVisibility';
import { useAssessRouting } from './useAssessRouting';

export const AssessCard = (props: AssessCardProps) => <Card {...props} />;

/** Card of an assessment that the supplier has appealed against. Also shows the status of the appeal. */
export const AppealedAssessCard = (props: AssessCardProps) => (
  <Card
    {...props}
    appealTag={
      <>
        <Text style={styles.about}>申诉：</Text>
        <StatusTag
          data={props.data}
          text={props.data.appealStatusDesc}
          color={AppealStatusEnumColor[props.data.appealStatus ?? 0]}
        />
      </>
    }
  />
);

function Card({ data, appealTag }: AssessCardProps & { appealTag?: ReactElement }) {
  const firstAction = useFirstAction(data);
  // Without a visible action the button row is left out entirely, so that the card has no empty
  // row.
  const hasButtons = Object.values(useAssessButtonVisibility(data)).some(Boolean);

  return (
    <RecordCard
      title={data.supplierName}
      titleLines={1}
      tag={
        <>
          <StatusTag data={data} text={data.statusDesc} color={AssessStatusEnumColor[data.status]} />
          {appealTag}
        </>
      }
      rows={[
        [
          '评价规则',
          data.ruleName,
          <Fragment key="rule">
            <RuleDefinitionTip title={data.ruleName} message={data.ruleComment} />
            {data.cycleDesc && (
              <AssessTag textValue={data.cycleDesc} textStyle={styles.cycle} containerStyle={styles.cycleTag} />
            )}
          </Fragment>,
        ],
        ['所属项目', data.projectName],
        ['数据类型', data.businessTypeDesc],
        ['评价结果', data.score],
        ['创建人', data.createUserName],
      ]}
      valueLines={1}
      empty="--"
      onPress={firstAction}
    >
      {hasButtons && <AssessCardButtons data={data} />}
    </RecordCard>
  );
}

/**
 * Returns the press handler for the whole card. It does the same as the first of the card's buttons that is visible.
 */
function useFirstAction(data: AssessSimpleDetail) {
  // The priority is edit, details, history, confirm, which differs from the order of the buttons.
  // With flags 00110 and status 20, a user with all permissions sees 去确认 before 详情, yet a tap on
  // the card opens the details. Deletion is never chosen here. If none of the four is visible, the
  // result is undefined and the card has no press action.
  const visible = useAssessButtonVisibility(data);
  const { editPressed, detailPressed, historyPressed, confirmPressed } = useAssessRouting(data);
  if (visible.editVisible) return editPressed;
  if (visible.detailVisible) return detailPressed;
  if (visible.historyVisible) return historyPressed;
  if (visible.toConfirmVisible) return confirmPressed;
}

type StatusTagProps = { data: AssessSimpleDetail; text?: string; color?: string };

/**
 * The draft check reads the status of the assessment, not of the appeal, so it affects both tags
 * of an appealed card. Its text colour wins over the white of `tagText` because it comes later in
 * the style array. The default background applies when a colour map has no entry for the status.
 */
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
  tag: { paddingHorizontal: 6, borderRadius: 4 },
  tagText: { fontSize: 12, lineHeight: 20, color: Colors.White },
  about: { marginLeft: 4, marginRight: -4, fontSize: 12, color: Colors.SecondaryFontColor },
  draft: { color: Colors.LinkColor },
  cycle: { color: Colors.LinkColor },
  cycleTag: { marginLeft: 'auto', backgroundColor: LIGHT_BLUE },
});

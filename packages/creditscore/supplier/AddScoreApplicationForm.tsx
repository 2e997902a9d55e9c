/*
 * Lets a supplier fill in and submit an application for bonus points. The application hook holds
 * the chosen basic data, the rule cards and the submit action, and the form hands them to the
 * header card, the rule list and the bottom button. Rules are listed only when rule type,
 * organisation and category are all set. Until then the header stands alone in a scroll view.
 */
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { PickerModal } from '@pelloq/ui-kit/picker';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { useState } from 'react';
import { View } from 'react-native';
import { toRuleListParams } from '../assess/selection';
import { useConfirmLeave } from '../assess/useConfirmLeave';
import { CommonStyles } from '../look';
import { SingleBottomActionBtn } from '../look/bottom-buttons';
import { RuleCardList } from '../rules/RuleCardList';
import type { OrganizationChoice } from '../service/masterData';
import { useCreditNavigation } from '../useCreditNavigation';
import { AddScoreBasicInfoCard } from './AddScoreBasicInfoCard';
import { bonusRuleTypeOptions, useAddScoreApplication } from './useAddScoreApplication';

export function AddScoreApplicationForm({ initialOrganization }: { initialOrganization?: OrganizationChoice }) {
  const navigation = useCreditNavigation();
  const application = useAddScoreApplication(initialOrganization, () => navigation.goBack());
  // Held here because the header that opens the picker moves between two parents, the scroll view
  // and the rule list, and is mounted anew when that happens.
  const [isChoosingType, setChoosingType] = useState(false);

  const { submitData, cards } = application;
  const { ruleType } = submitData;
  useConfirmLeave(cards.isEdited);
  // As JSON, the query is also the key of the rule list, so a changed query mounts a new list
  // instead of updating the old one.
  const query = { ...toRuleListParams(submitData), addScoreFlag: true };
  const header = <AddScoreBasicInfoCard application={application} onShowType={() => setChoosingType(true)} />;

  return (
    <View style={CommonStyles.container}>
      {ruleType && query.organizationCode && query.categoryCode ? (
        <RuleCardList key={JSON.stringify(query)} title="加分项录入" query={query} cards={cards} header={header} />
      ) : (
        <ScrollView style={CommonStyles.flex1}>{header}</ScrollView>
      )}
      <BottomActionBar>
        <SingleBottomActionBtn
          title="提交"
          disabled={application.buttonDisable}
          loading={application.isBusy}
          onPress={application.submitSuppiler}
        />
      </BottomActionBar>
      <PickerModal
        visible={isChoosingType}
        title="评价规则类型"
        data={bonusRuleTypeOptions}
        values={ruleType ? [ruleType.value] : []}
        onRequestClose={() => setChoosingType(false)}
        onConfirm={([value]) =>
          application.setRuleType(bonusRuleTypeOptions.find(type => type.value === value) ?? bonusRuleTypeOptions[0])
        }
      />
    </View>
  );
}

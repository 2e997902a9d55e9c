import { BottomBar } from '@pelloq/forms/bottom-bar';
import { PickerModal } from '@pelloq/ui-kit/picker';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { useState } from 'react';
import { View } from 'react-native';
import { ruleQuery } from '../assess/selection';
import { useLeaveQuestion } from '../assess/useLeaveQuestion';
import { CommonStyles } from '../look';
import { SingleBottomActionBtn } from '../look/bottom-buttons';
import { RuleCardList } from '../rules/RuleCardList';
import type { OrganizationChoice } from '../service/masterData';
import { useCreditNavigation } from '../useCreditNavigation';
import { AddScoreBasicInfoCard } from './AddScoreBasicInfoCard';
import { bonusRuleTypes, useAddScoreApplication } from './useAddScoreApplication';

export function AddScoreApplicationForm({ initialOrganization }: { initialOrganization?: OrganizationChoice }) {
  const navigation = useCreditNavigation();
  const application = useAddScoreApplication(initialOrganization, () => navigation.goBack());
  const [isChoosingType, setChoosingType] = useState(false);

  const { submitData, cards } = application;
  const { ruleType } = submitData;
  useLeaveQuestion(cards.isEdited);
  const query = { ...ruleQuery(submitData), addScoreFlag: true };
  const header = <AddScoreBasicInfoCard application={application} onShowType={() => setChoosingType(true)} />;

  return (
    <View style={CommonStyles.container}>
      {ruleType && query.organizationCode && query.categoryCode ? (
        <RuleCardList key={JSON.stringify(query)} title="加分项录入" query={query} cards={cards} header={header} />
      ) : (
        <ScrollView style={CommonStyles.flex1}>{header}</ScrollView>
      )}
      <BottomBar>
        <SingleBottomActionBtn
          title="提交"
          disabled={application.buttonDisable}
          loading={application.isBusy}
          onPress={application.submitSuppiler}
        />
      </BottomBar>
      <PickerModal
        visible={isChoosingType}
        title="评价规则类型"
        data={bonusRuleTypes}
        values={ruleType ? [ruleType.value] : []}
        onRequestClose={() => setChoosingType(false)}
        onConfirm={([value]) =>
          application.setRuleType(bonusRuleTypes.find(type => type.value === value) ?? bonusRuleTypes[0])
        }
      />
    </View>
  );
}

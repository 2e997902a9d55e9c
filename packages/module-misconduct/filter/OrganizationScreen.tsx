import { OrganizationSelect } from '@pelloq/choosers/organization-select';
import { AppButton } from '@pelloq/forms/app-button';
import { BottomBar } from '@pelloq/forms/bottom-bar';
import { ownOrgCode } from '@pelloq/records/rights';
import { withLoaded } from '@pelloq/records/with-loaded';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { MisconductScreenProps, OrganizationPick } from '../routes';

export const OrganizationScreen = withLoaded(ownOrgCode, Organizations);

function Organizations({ navigation, route }: MisconductScreenProps<'OrganizationScreen'>) {
  const { callback, cacheOrgData } = route.params;
  const ownCode = ownOrgCode.useValue();
  const [choice, setChoice] = useState<OrganizationPick['cacheOrgData']>();

  function leave(pick?: OrganizationPick) {
    if (pick) callback?.(pick);
    navigation.goBack();
  }

  return (
    <View style={styles.page}>
      <OrganizationSelect
        showShortName
        parentOrgCode={ownCode}
        relativeOrgCodeList={[ownCode]}
        selectedItems={cacheOrgData && [cacheOrgData]}
        onSelectChange={node => setChoice(Array.isArray(node) ? node[0] : node)}
        style={styles.tree}
      />
      <BottomBar>
        <AppButton text="重置" plain onPress={() => leave({ code: ownCode, name: 'Merridan' })} />
        <AppButton
          text="确认"
          onPress={() =>
            leave(choice && { code: choice.value.code, name: choice.value.shortName, cacheOrgData: choice })
          }
        />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  tree: { flex: 1 },
});

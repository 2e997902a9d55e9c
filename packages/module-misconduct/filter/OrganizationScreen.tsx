import { AppButton } from '@pelloq/business/app-button';
import { BottomBar } from '@pelloq/business/bottom-bar';
import { ORGANIZATION_MERRIDAN_CODE } from '@pelloq/business/menus';
import { OrganizationSelect } from '@pelloq/business/organization-select';
import { useKeyValue } from '@pelloq/platform/storage';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { MisconductScreenProps, OrganizationPick } from '../routes';

export function OrganizationScreen({ navigation, route }: MisconductScreenProps<'OrganizationScreen'>) {
  const { callback, cacheOrgData } = route.params;
  const [ownOrgCode = ''] = useKeyValue(ORGANIZATION_MERRIDAN_CODE, '');
  const [choice, setChoice] = useState<OrganizationPick['cacheOrgData']>();

  function leave(pick?: OrganizationPick) {
    if (pick) callback?.(pick);
    navigation.goBack();
  }

  return (
    <View style={styles.page}>
      <OrganizationSelect
        showShortName
        parentOrgCode={ownOrgCode}
        relativeOrgCodeList={[ownOrgCode]}
        selectedItems={cacheOrgData && [cacheOrgData]}
        onSelectChange={node => setChoice(Array.isArray(node) ? node[0] : node)}
        style={styles.tree}
      />
      <BottomBar>
        <AppButton text="重置" plain onPress={() => leave({ code: ownOrgCode, name: 'Merridan' })} />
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

/*
 * Lets the user pick an organization below their own and hands the result to the callback in the
 * route parameters. Taps in the tree are only held locally; confirming or resetting delivers a
 * pick and then goes back.
 */
import { OrganizationSelect } from '@pelloq/choosers/organization-select';
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { userOrgCode } from '@pelloq/records/rights';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { MisconductScreenProps, OrganizationPick } from '../routes';

/**
 * `Organizations` reads the user's organization code through a hook, so it is exported only inside
 * the wrapper that is given the same shared value.
 */
export const OrganizationScreen = withSharedData(userOrgCode, Organizations);

function Organizations({ navigation, route }: MisconductScreenProps<'OrganizationScreen'>) {
  const { callback, cacheOrgData } = route.params;
  const ownCode = userOrgCode.useValue();
  // Starts undefined even if the tree shows an earlier selection. Confirming without a new tap
  // therefore goes back and leaves the caller's organization as it was.
  const [choice, setChoice] = useState<OrganizationPick['cacheOrgData']>();

  // Calls the callback before navigating back. Without a pick it just closes the screen.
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
      <BottomActionBar>
        <AppButton text="重置" plain onPress={() => leave({ code: ownCode, name: 'Merridan' })} />
        <AppButton
          text="确认"
          onPress={() =>
            leave(choice && { code: choice.value.code, name: choice.value.shortName, cacheOrgData: choice })
          }
        />
      </BottomActionBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  tree: { flex: 1 },
});

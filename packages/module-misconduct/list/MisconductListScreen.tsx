/*
 * Lists misconduct records for an organization and owns the state that the header and the two
 * selection screens work on. Those screens get the current values and a callback as route
 * parameters, and their callbacks update the organization or condition here. Both values go into
 * the list request. Pressing a card opens one of two detail screens, depending on the record's
 * source.
 */
import { useRecordList } from '@pelloq/http';
import { useKeyValue } from '@pelloq/platform/storage';
import { CardList } from '@pelloq/records/card-list';
import { ORGANIZATION_MERRIDAN_CODE } from '@pelloq/records/rights';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { AppURL } from '../paths';
import type { MisconductScreenProps, OrganizationPick } from '../routes';
import { toMisconductFilterParams, useFilterCondition } from './filterCondition';
import { MisconductCard, type MisconductRecord } from './MisconductCard';
import { MisconductListHeader } from './MisconductListHeader';

export function MisconductListScreen({ navigation }: MisconductScreenProps<'MisconductListScreen'>) {
  const [ownOrgCode = ''] = useKeyValue(ORGANIZATION_MERRIDAN_CODE, '');
  // Empty until the user picks an organization; the header then shows a default name and requests
  // use the stored code.
  const [organization, setOrganization] = useState<OrganizationPick>({});
  // The request and the header's highlight both convert this condition with
  // `toMisconductFilterParams`, so the button is highlighted exactly when some filter parameter is
  // truthy.
  const { condition, updateCondition } = useFilterCondition();
  // Uses the organization code that was stored when the screen opened, even if another screen changes it later.
  const [initialOrgCode] = useState(ownOrgCode);
  const orgCode = organization.code ?? initialOrgCode;

  const { pager } = useRecordList<MisconductRecord>({
    name: 'dorvel',
    url: AppURL.MODULE_MISCONDUCT.LIST,
    onFocus: true,
    // The filter parameters are spread last, so one named like an earlier parameter would replace
    // it.
    getParam: () => ({ orgCode, includeSubOrg: true, ...toMisconductFilterParams(condition) }),
  });

  return (
    <View style={styles.page}>
      <MisconductListHeader
        organization={organization.name || 'Merridan'}
        isFiltered={Object.values(toMisconductFilterParams(condition)).some(Boolean)}
        onOrganizationPress={() =>
          navigation.push('OrganizationScreen', {
            cacheOrgData: organization.cacheOrgData,
            // Replaces the whole pick, including `cacheOrgData`. After a reset that field is
            // absent, so the selection screen next opens without a preselected organization.
            callback: pick => setOrganization({ ...pick, code: pick.code || ownOrgCode }),
          })
        }
        onFilterPress={() => navigation.push('FilterScreen', { orgCode, condition, updateCondition })}
      />
      <CardList
        {...pager}
        getId={({ supBadBehaviorNo }) => supBadBehaviorNo}
        renderItem={({ item }) => (
          <MisconductCard
            {...item}
            onPress={() =>
              navigation.push(
                item.badBehaviorSource === 'UPGRADE' ? 'MisconductUpgradeDetailScreen' : 'MisconductDetailsScreen',
                { ...item },
              )
            }
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});

/*
 * Shows the company's invoicing details as a card of titled rows and lets users with the right
 * menu entry edit the phone number. Editing happens on another screen, which passes the saved
 * number back through a callback. That number is laid over the loaded record, so it is visible at
 * once without a new request.
 */
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import { userMenuRights } from '@pelloq/records/rights';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes';
import { OutlineButton } from '../OutlineButton';
import { type InvoicingInfo, useInvoicingInfo } from './useInvoicingInfo';

export function InvoicingInfoScreen({ navigation }: RootScreenProps<'InvoicingInfoScreen'>) {
  // Undefined until the rights have arrived, in which case the edit button stays hidden.
  const { data: menus } = userMenuRights.useQuery();
  const { getInfo } = useInvoicingInfo();
  const loader = useDetailLoader(getInfo);
  const { data: record } = loader;
  /**
   * Phone number that the user has just saved on the edit screen. Shown until the invoicing details have been reloaded.
   */
  const [saved, setSaved] = useState<{ billPhone: string; since: typeof record }>();
  // Compares records by identity: the saved number wins while the loader still holds the record it
  // was saved against. A reload that brings a new object ends the match, and the server's number
  // shows again. Before any save, an undefined record also matches the undefined `since`; that
  // adds an undefined `billPhone`, which looks the same as a missing one, and explains the second
  // `?.`.
  const info = { ...record, ...(saved?.since === record && { billPhone: saved?.billPhone }) };

  // Passes on the displayed number, so a second edit starts from the one just saved and not from
  // the older loaded one.
  function editPhone() {
    navigation.push('ModifyTelScreen', {
      phone: info.billPhone,
      // Called by the edit screen only after the server has accepted the number. `record` is the
      // one from the render in which the button was pressed.
      callBack: billPhone => setSaved({ billPhone, since: record }),
    });
  }

  return (
    <View style={styles.page}>
      <Query queryResult={loader}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.card}>
            {rows.map(({ title, field }, index) => (
              <View key={field} style={[styles.row, index > 0 && DivideBorderStyles.top]}>
                <TitleValueRow
                  direction="vertical"
                  selectable
                  title={title}
                  value={info[field]}
                  empty="暂未设置"
                  style={styles.texts}
                  titleStyle={styles.title}
                  valueStyle={styles.value}
                />
                {field === 'billPhone' && menus?.includes('UCENTER_BILL_MANAGE_EDIT') && (
                  <OutlineButton
                    title="编辑"
                    onPress={editPhone}
                    buttonStyle={styles.edit}
                    titleStyle={styles.editTitle}
                  />
                )}
              </View>
            ))}
          </View>
        </ScrollView>
      </Query>
    </View>
  );
}

/**
 * Sets the display order. `field` is both the property to read and the React key, so each field
 * may appear only once. Its type limits it to properties of `InvoicingInfo`, so a misspelt name
 * fails to compile.
 */
const rows: { title: string; field: keyof InvoicingInfo }[] = [
  { title: '企业名称', field: 'name' },
  { title: '纳税人识别号', field: 'unifiedSocialCode' },
  { title: '地址', field: 'registAddress' },
  { title: '电话', field: 'billPhone' },
  { title: '开户行', field: 'basicAccountBank' },
  { title: '开户账号', field: 'basicAccountAccount' },
];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { padding: 12 },
  card: { paddingHorizontal: 16, borderRadius: 8, backgroundColor: Colors.White },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 13, lineHeight: 19, color: Colors.PlaceholderTextColor },
  value: { fontSize: 15, lineHeight: 22 },
  edit: { height: 30, paddingHorizontal: 12 },
  editTitle: { fontSize: 13, fontWeight: 'normal' },
});

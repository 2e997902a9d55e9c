/*
 * Lays out a contract's details in one card: name and optional status tag, basic fields, terms,
 * attachments and changes. `parseContractDetailsData` decides the groups, titles and order, while
 * this component draws them and puts dividers between them. A pressed attachment is passed up
 * through `onOpenAttachment`, as the card can't open files itself.
 */
import { useApplicationContext } from '@pelloq/application';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { statusArr } from '@pelloq/records/contract-codes';
import { Divider } from '@pelloq/ui-kit/divider';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { AttachmentLinks } from '../attachment-links';
import { Colors } from '../colors';
import type { ContractAttachment, ContractDetailRecord } from '../records';
import { type DetailField, parseContractDetailsData } from './contractFields';

type ContractInfoCardProps = {
  contract: ContractDetailRecord;
  onOpenAttachment: (attachment: ContractAttachment) => void;
};

/** Card with a contract's basic information, terms and attachments. */
export function ContractInfoCard({ contract, onOpenAttachment }: ContractInfoCardProps) {
  // The status tag depends on the app's configuration, so some apps show the name alone.
  const showsStatus = useApplicationContext().getKelbrinConfig().MConDetailTagVisible;
  // The property is spelled `lable` in `statusArr`. A status without an entry gives undefined, and
  // the tag is then rendered with an empty title.
  const status = statusArr.find(({ value }) => value === contract.supplierStatus)?.lable;
  // Attachment groups without files are already removed here, so an empty `attachments` or
  // `changes` also means that its divider is left out.
  const { basics, terms, attachments, changes } = parseContractDetailsData(contract);

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text selectable style={styles.name}>
          {contract.name || '-'}
        </Text>
        {showsStatus && <LightBgTag title={status ?? ''} color={Colors.PrimaryColor} />}
      </View>
      <Fields fields={basics} />
      <Divider />
      <Fields fields={terms} />
      {attachments.length > 0 && <Divider />}
      {attachments.map(({ title, attachments: files }) => (
        <TitleValueRow
          key={title}
          title={title}
          titleStyle={[styles.label, styles.besideChips]}
          value={<AttachmentLinks attachments={files} color={Colors.DangerColor} onPress={onOpenAttachment} />}
        />
      ))}
      {changes.length > 0 && <Divider />}
      <Fields fields={changes} />
    </View>
  );
}

/**
 * Titles serve as keys and must therefore be unique within a group. Missing values are displayed
 * as "-".
 */
const Fields = ({ fields }: { fields: DetailField[] }) =>
  fields.map(({ title, value }) => (
    <TitleValueRow
      key={title}
      title={title}
      value={value}
      empty="-"
      selectable
      titleStyle={styles.label}
      valueStyle={styles.value}
    />
  ));

/**
 * Titles take a width of 84 plus a margin of 12, which lines up the values of all groups.
 * `besideChips` moves an attachment title down to sit level with the file links.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderRadius: 8, backgroundColor: Colors.White },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, marginBottom: 2 },
  name: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  label: { width: 84, marginRight: 12, fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
  besideChips: { paddingTop: 6 },
  value: { fontSize: 13, lineHeight: 20, color: Colors.PrimaryFontColor },
});

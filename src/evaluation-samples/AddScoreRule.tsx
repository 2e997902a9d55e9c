/*
 * Lays out the rule section of the sample form: a search bar, a dimension row and a bordered card
 * for one rule with fixed name and dimension. The number of occurrences, the explanation and the
 * attachments can be edited. Their state lives in this component, so it is lost on unmount and
 * doesn't reach the screen around it. The attachment hook supplies both the list and the handlers
 * that change it.
 */
import { CountedTextArea } from '@pelloq/forms/counted-text-area';
import { FieldLabel } from '@pelloq/forms/required-label';
import { Colors } from '@pelloq/look';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import { getFileKey, type PickerFileItem } from '@pelloq/media/picked-file';
import { useResourceUrl } from '@pelloq/media/resources';
import { SearchBar, TextInput } from '@pelloq/ui-kit/input';
import { Text } from '@pelloq/ui-kit/text';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Images } from '../images';
import { FormRow, FormTitle } from './FormRow';

export function AddScoreRule() {
  // Kept as the typed text. The number pad only selects a keyboard and doesn't check the input, so
  // pasted text may contain other characters; convert and check the value before calculating with
  // it.
  const [occurrences, setOccurrences] = useState('');
  const [explanation, setExplanation] = useState('');
  // The object is spread into ImageListPicker, so its keys have to match the names of that
  // component's props.
  const attachments = useAttachments();

  return (
    <>
      <FormTitle text="加分项录入" />
      <View style={styles.search}>
        <SearchBar placeholder="请输入评价规则名称" />
      </View>
      <View style={styles.dimension}>
        <Text style={styles.dimensionText}>评价维度</Text>
        <Image source={Images.ic_arrow_down} style={styles.arrow} />
      </View>
      <View style={styles.rule}>
        <Image source={Images.ic_checkbox_unchecked} style={styles.checkBox} />
        <FormRow title="规则名称" value="供货及时，提前完成交付" />
        <FormRow title="评价维度" value="供货及时性" />
        <FormRow
          title="发生次数"
          required
          value={
            <>
              <TextInput
                value={occurrences}
                placeholder="请输入"
                keyboardType="number-pad"
                onChangeText={setOccurrences}
                onRequestClear={() => setOccurrences('')}
                containerStyle={styles.occurrences}
                style={styles.occurrencesText}
              />
              <Text style={styles.unit}>次</Text>
            </>
          }
        />
        <View style={styles.block}>
          <FieldLabel text="上传附件" />
          <ImageListPicker
            {...attachments}
            withFile="with"
            fileMaxSize={102_400}
            allowDelete
            itemWidth={84}
            itemHeight={84}
          />
        </View>
        <View style={styles.block}>
          <FieldLabel text="评价说明" />
          <CountedTextArea value={explanation} onChangeValue={setExplanation} />
        </View>
      </View>
    </>
  );
}

/** Attachments of the sample form. They are never uploaded, because there is no service for them yet. */
function useAttachments() {
  const { resolveFileUrl } = useResourceUrl();
  // The initializer function runs for the first render only, so later renders neither resolve the
  // sample URLs again nor undo what the user has added or deleted.
  const [files, setFiles] = useState<PickerFileItem[]>(() => {
    const cover = resolveFileUrl('photos/site-1.jpg');
    // `as const` keeps the type as the literal "video" instead of a general string. Both video
    // samples below share this URL and cover and differ only in their `key`.
    const video = { type: 'video', url: resolveFileUrl('videos/site.mp4'), coverImageUrl: cover } as const;
    return [
      { ...video, key: 'sample-1' },
      { ...video, key: 'sample-2' },
      { key: 'sample-3', type: 'image', url: resolveFileUrl('photos/site-2.jpg') },
    ];
  });

  return {
    dataSource: files,
    // The update starts from the latest list, so several files added before the next render are
    // all kept: three samples and two quick additions make five. The status is set here because no
    // upload follows that could set it.
    onAdd: (file: PickerFileItem) => setFiles(all => [...all, { ...file, status: 'success' }]),
    // Compares keys instead of object references, because `onAdd` stores a copy of the file that
    // it receives. Every entry with the same key is removed.
    onDelete: (file: PickerFileItem) => setFiles(all => all.filter(each => getFileKey(each) !== getFileKey(file))),
  };
}

/**
 * The check box lies outside the normal layout and ends 30 below the card's inner top edge (14 +
 * 16). The card's top padding of 36 keeps the first row clear of it, so change these values
 * together.
 */
const styles = StyleSheet.create({
  search: { paddingHorizontal: 16, paddingVertical: 4 },
  dimension: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 16, paddingVertical: 10 },
  dimensionText: { fontSize: 14, color: Colors.PrimaryFontColor },
  arrow: { width: 12, height: 12 },
  rule: {
    marginHorizontal: 16,
    paddingTop: 36,
    paddingBottom: 16,
    borderWidth: 1,
    borderColor: Colors.DivideBorderColor,
    borderRadius: 8,
  },
  checkBox: { position: 'absolute', top: 14, left: 16, width: 16, height: 16 },
  occurrences: { flex: 1 },
  occurrencesText: { fontSize: 14, textAlign: 'right' },
  unit: { marginLeft: 8, fontSize: 14, color: Colors.PrimaryFontColor },
  block: { paddingHorizontal: 16 },
});

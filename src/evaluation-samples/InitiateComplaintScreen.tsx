import { AppButton } from '@pelloq/business/app-button';
import { BottomBar } from '@pelloq/business/bottom-bar';
import { CountedTextArea } from '@pelloq/business/counted-text-area';
import { Colors } from '@pelloq/business/look';
import { useFileUpload } from '@pelloq/media/file-upload';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Text } from '@pelloq/ui-kit/text';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** A first form of the appeal: its materials are stored, but nothing takes the appeal itself yet. */
export function InitiateComplaintScreen() {
  const materials = useFileUpload();
  const [explanation, setExplanation] = useState('');
  const isUploading = materials.dataSource.some(({ status }) => status === 'uploading');

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <Section title="申诉材料">
          <ImageListPicker {...materials} allowDelete={!isUploading} />
        </Section>
        <Section title="申诉说明">
          <CountedTextArea value={explanation} onChangeValue={setExplanation} maxLength={10} />
        </Section>
      </KeyboardAwareScrollView>
      <BottomBar>
        <AppButton text="提交" />
      </BottomBar>
    </View>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.title}>
      <Text style={styles.required}>* </Text>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { gap: 12, padding: 12 },
  section: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: Colors.White },
  title: { fontSize: 16, color: Colors.PrimaryFontColor },
  required: { color: Colors.DangerColor },
});

import { Icon } from '@pelloq/ui-kit/icon';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../colors';
import { PdfView, type PdfViewProps, type PdfViewReference } from './PdfView';

type PdfPreviewModalProps = Omit<PdfViewProps, 'ref' | 'onPageError'> & {
  visible: boolean;
  onRequestClose: () => void;
};

/** Shows a PDF over the whole screen. */
export function PdfPreviewModal({ visible, onRequestClose, ...view }: PdfPreviewModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <SheetWindow
      aria-label="文件预览"
      visible={visible}
      onBackPress={onRequestClose}
      style={[styles.window, { paddingTop: top, paddingBottom: bottom }]}
    >
      <PersistentPdfView {...view} />
      <Touchable aria-label="关闭" hitSlop={12} onPress={onRequestClose} style={[styles.close, { top: top + 2 }]}>
        <Icon name="icnavigation_close" size={14} color={Colors.White} />
      </Touchable>
    </SheetWindow>
  );
}

const MOST_TRIES = 3;

/** Hands the page its document again when it could not load it. */
function PersistentPdfView({ pdfUrl, ...view }: Omit<PdfViewProps, 'ref' | 'onPageError'>) {
  const viewer = useRef<PdfViewReference>(null);
  const tries = useRef(0);

  return (
    <PdfView
      {...view}
      ref={viewer}
      pdfUrl={pdfUrl}
      onPageError={() => {
        tries.current += 1;
        if (tries.current <= MOST_TRIES) viewer.current?.setPdf(pdfUrl);
      }}
    />
  );
}

const styles = StyleSheet.create({
  window: { top: 0, backgroundColor: Colors.White },
  close: {
    position: 'absolute',
    right: 25,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});

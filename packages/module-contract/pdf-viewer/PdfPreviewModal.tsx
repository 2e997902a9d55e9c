/*
 * Displays a PDF in a full-screen window with a floating close button, and asks the viewer page to
 * load the document again when it reports an error. The modal handles the window and safe areas,
 * and passes the other props on to the retrying viewer.
 */
import { Icon } from '@pelloq/ui-kit/icon';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../colors';
import { PdfView, type PdfViewProps, type PdfViewReference } from './PdfView';

/**
 * Leaves out `ref` and `onPageError`, because `RetryingPdfView` needs both for its retries.
 */
type PdfPreviewModalProps = Omit<PdfViewProps, 'ref' | 'onPageError'> & {
  visible: boolean;
  onRequestClose: () => void;
};

/** Full-screen modal that displays a PDF. */
export function PdfPreviewModal({ visible, onRequestClose, ...view }: PdfPreviewModalProps) {
  // The close button is positioned absolutely, so the window's padding doesn't move it and it
  // needs the top inset itself. With an inset of 44, it sits at 46.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <SheetWindow
      aria-label="文件预览"
      visible={visible}
      onBackPress={onRequestClose}
      style={[styles.window, { paddingTop: top, paddingBottom: bottom }]}
    >
      <RetryingPdfView {...view} />
      <Touchable aria-label="关闭" hitSlop={12} onPress={onRequestClose} style={[styles.close, { top: top + 2 }]}>
        <Icon name="icnavigation_close" size={14} color={Colors.White} />
      </Touchable>
    </SheetWindow>
  );
}

const MAX_RETRIES = 3;

/** PDF viewer that retries up to three times when the page fails to load the document. */
function RetryingPdfView({ pdfUrl, ...view }: Omit<PdfViewProps, 'ref' | 'onPageError'>) {
  const viewer = useRef<PdfViewReference>(null);
  // Kept in a ref because counting needs no new render. The count lasts as long as this component
  // stays mounted.
  const retries = useRef(0);

  return (
    <PdfView
      {...view}
      ref={viewer}
      pdfUrl={pdfUrl}
      onPageError={() => {
        // Errors one to three each send the URL again through `setPdf`, without reloading the web
        // page. The fourth error sends nothing, which ends the cycle.
        retries.current += 1;
        if (retries.current <= MAX_RETRIES) viewer.current?.setPdf(pdfUrl);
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

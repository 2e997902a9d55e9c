/*
 * Shows pictures and a video in inline strips and in full-screen galleries. The strips differ in
 * repeating, automatic turning and opening on a press, and one is given a picture expected to
 * fail. Full screen is reached either by a direct call or through a hook whose modal the page
 * renders.
 */
import { Gallery, type GalleryItem, GalleryView, useGalleryModal } from '@pelloq/gallery';
import { Toast } from '@pelloq/ui-kit/toast';
import { StyleSheet, View } from 'react-native';
import { Sample, SampleButton, Samples } from '../Sample';
import { files } from '../sandbox';

export const title = 'GalleryView';

const pictures = [1, 2, 3].map((number): GalleryItem => ({ type: 'image', uri: `${files}/photos/site-${number}.jpg` }));
const video: GalleryItem = { type: 'video', uri: `${files}/videos/site.mp4` };
const missing: GalleryItem = { type: 'image', uri: `${files}/photos/none.jpg` };

export function Page() {
  const { show, renderModal } = useGalleryModal();
  // Opens on the second of five items: three pictures, the video and the missing picture. Indexes
  // count from 0, so saving that one reports 第2张. The closing toast waits for the returned
  // promise.
  const openAll = () =>
    Gallery.showFullScreen({
      data: [...pictures, video, missing],
      initialIndex: 1,
      allowSaveImage: true,
      onSaveImage: index => Toast.info(`第${index + 1}张已保存`),
    }).then(() => Toast.info('已关闭'));

  // The hook's show reports closing through onClose instead of a promise, and needs renderModal()
  // to stay in this tree.
  return (
    <Samples>
      <Sample name="Endless, turning by itself, dots" style={styles.strip}>
        <GalleryView data={pictures} repeat autoPlayDuration={4} pageControlStyle="dot" />
      </Sample>
      <Sample name="A press opens it full screen" style={styles.strip}>
        <GalleryView data={[...pictures, video]} autoFullScreen />
      </Sample>
      <Sample name="One that can't be loaded" style={styles.strip}>
        <GalleryView data={[missing]} />
      </Sample>
      <Sample name="Full screen">
        <SampleButton name="从外部" onPress={openAll} />
        <SampleButton name="画面内" onPress={() => show({ data: pictures, onClose: () => Toast.info('已关闭') })} />
      </Sample>
      <View>{renderModal()}</View>
    </Samples>
  );
}

const styles = StyleSheet.create({ strip: { height: 150 } });

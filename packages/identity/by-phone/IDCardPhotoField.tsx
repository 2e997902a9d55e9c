/*
 * Shows a titled picker for a single photo of one side of the ID card. The uploader hook supplies
 * the picker's state and handlers and reports the attachment ID to the parent, while the mask is
 * drawn over the camera.
 */
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { IDCardCameraMask, idCardFrameCenterY } from './IDCardCameraMask';
import type { IDCardSide } from './idCardSide';
import { RequiredFieldTitle } from './RequiredFieldTitle';
import { useIDCardUploader } from './useIDCardUploader';

type IDCardPhotoFieldProps = Pick<ViewProps, 'onLayout'> & {
  title: string;
  cardSide?: IDCardSide;
  /** Called with the ID of the uploaded photo, or with an empty string after the photo has been deleted. */
  onAttachmentIdChanged: (attachmentId: string) => void;
};

/** Photos above this size in KB are compressed. */
const compressionThreshold = 5120;

export function IDCardPhotoField({
  title,
  cardSide = 'front',
  onAttachmentIdChanged,
  onLayout,
}: IDCardPhotoFieldProps) {
  // The width less 30 fits a form with a padding of 15 on both sides. On a window 800 high,
  // `subjectHeight` is 288 / 800 = 0.36.
  const { width, height } = useWindowDimensions();
  // Deleting is disabled during an upload, because a result handled after the deletion would
  // report the ID of a photo that is gone.
  const { isUploading, uploader } = useIDCardUploader(onAttachmentIdChanged);

  return (
    <View onLayout={onLayout} style={styles.field}>
      <RequiredFieldTitle title={title} />
      <ImageListPicker
        {...uploader}
        allowDelete={!isUploading}
        maxUploadNum={1}
        sourceType="photo"
        quality={compressionThreshold}
        itemWidth={width - 30}
        itemHeight={200}
        subjectHeight={idCardFrameCenterY / height}
        addTip="点击拍摄或上传"
        cameraMask={() => <IDCardCameraMask cardSide={cardSide} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 12 },
});

/*
 * Shows a page's image and, if `preview` is true, opens it in the gallery modal when pressed. The
 * same `uri` feeds the image and the gallery, and the modal is rendered here because `show`
 * belongs to this component's own gallery hook.
 */
import { useGalleryModal } from '@pelloq/gallery';
import { Touchable } from '@pelloq/ui-kit/touchable';
import {
  type ImageResizeMode,
  type ImageStyle,
  Image as PlatformImage,
  type StyleProp,
  StyleSheet,
} from 'react-native';
import { type ElementProps, toDisplayText, toPositiveNumber } from '../element';

type ImageProps = ElementProps & {
  imgSrc?: unknown;
  imgFit?: unknown;
  preview?: boolean;
  borderRadius?: unknown;
};

export function Image({ imgSrc, imgFit, preview, borderRadius, style }: ImageProps) {
  const gallery = useGalleryModal();
  // Null, missing and empty sources all become undefined, which also disables the press.
  const uri = toDisplayText(imgSrc) || undefined;
  // CSS calls it "fill", React Native "stretch"; other names pass through unchecked.
  const resizeMode = (imgFit === 'fill' ? 'stretch' : toDisplayText(imgFit) || undefined) as
    | ImageResizeMode
    | undefined;

  return (
    <>
      <Touchable
        role="img"
        aria-label="图片"
        disabled={preview !== true || !uri}
        onPress={() => uri && gallery.show({ data: [{ type: 'image', uri }] })}
      >
        <PlatformImage
          source={{ uri }}
          resizeMode={resizeMode}
          style={[styles.image, { borderRadius: toPositiveNumber(borderRadius) }, style as StyleProp<ImageStyle>]}
        />
      </Touchable>
      {preview === true && gallery.renderModal()}
    </>
  );
}

const styles = StyleSheet.create({
  image: { width: '100%', minHeight: 80 },
});

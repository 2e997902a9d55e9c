/*
 * Draws the icons of two glyph tables with their names, then one icon in different sizes and
 * colours. The names come from the tables' keys, so an added glyph appears without a change here.
 * Merging the tables first means a name found in both is drawn once and remains unique as a React
 * key.
 */
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { hostAppIconGlyphs } from '../../packages/ui-kit/for-hosts/hostAppIconGlyphs';
import { glyphs } from '../../packages/ui-kit/icon/glyphs';
import { Sample, Samples } from '../Sample';

export const title = 'Icon';

/**
 * Only the caption loses its leading "ic", so icgeneral_camera reads general_camera; Icon still
 * needs the full name.
 */
export const Page = () => (
  <Samples>
    <Sample name="By name">
      {Object.keys({ ...glyphs, ...hostAppIconGlyphs }).map(name => (
        <View key={name} style={styles.icon}>
          <Icon name={name} size={24} />
          <Text numberOfLines={1} style={styles.name}>
            {name.replace(/^ic/, '')}
          </Text>
        </View>
      ))}
    </Sample>
    <Sample name="Sizes and colours">
      <Icon name="icgeneral_camera" size={12} color="#9CA0A7" />
      <Icon name="icgeneral_camera" color="#1A72FF" />
      <Icon name="icgeneral_camera" size={32} color="#F33808" />
    </Sample>
  </Samples>
);

const styles = StyleSheet.create({
  icon: { width: 56, alignItems: 'center', gap: 4 },
  name: { fontSize: 8 },
});

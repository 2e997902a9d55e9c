import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from './colors';

export type TitleTag = { text?: string; width: number; color?: string; alpha?: number };

type TaggedTitleProps = {
  title: string;
  /** Tags to show before the title. Tags without a text are omitted. */
  tags: TitleTag[];
};

/** Title of up to two lines, with tags at the beginning of the first line. */
export function TitleWithTags({ title, tags }: TaggedTitleProps) {
  const shown = tags.filter(tag => tag.text);
  const tagsWidth = shown.reduce((sum, tag) => sum + tag.width + gap, 0);

  return (
    <View>
      <Text numberOfLines={2} style={styles.title}>
        {EN_SPACE.repeat(Math.ceil(tagsWidth / (fontSize / 2)))}
        {title}
      </Text>
      <View style={styles.tags}>
        {shown.map(({ text, width, color, alpha }) => (
          <LightBgTag
            key={text}
            title={text}
            color={color}
            alpha={alpha}
            style={[styles.tag, { width }]}
            titleStyle={styles.tagText}
          />
        ))}
      </View>
    </View>
  );
}

/** Space character that is half as wide as the font size. Repeated, it reserves space for the tags. */
const EN_SPACE = '\u2002';
const fontSize = 15;
const lineHeight = 24;
const gap = 4;

const styles = StyleSheet.create({
  title: { fontSize, lineHeight, fontWeight: '500', color: Colors.PrimaryFontColor },
  tags: { position: 'absolute', top: 0, left: 0, flexDirection: 'row', alignItems: 'center', gap, height: lineHeight },
  tag: { alignSelf: 'center', justifyContent: 'center' },
  tagText: { marginHorizontal: 0 },
});

/*
 * Renders an agreement as one scrollable page: the heading, an indented opening paragraph, then
 * the title and paragraphs of each section in array order. The whole text comes in through the
 * props, so the layout knows nothing about a particular agreement.
 */
import { CommonStyles } from '@pelloq/look';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet } from 'react-native';

export type Agreement = {
  heading: string;
  opening: string;
  /**
   * Titles and paragraphs double as React keys, so no two texts within one section may be equal.
   * Different sections may repeat a text, because each section is rendered as a nested array with
   * its own key scope.
   */
  sections: { title: string; paragraphs: string[] }[];
};

export function ServiceAgreement({ heading, opening, sections }: Agreement) {
  return (
    <ScrollView tabIndex={0} style={CommonStyles.container} contentContainerStyle={styles.page}>
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
      <Paragraph text={opening} />
      {sections.map(({ title, paragraphs }) => [
        <Text key={title} role="heading" style={styles.title}>
          {title}
        </Text>,
        ...paragraphs.map(text => <Paragraph key={text} text={text} />),
      ])}
    </ScrollView>
  );
}

/** Paragraph whose first line is indented by two characters, as usual in Chinese. */
const Paragraph = ({ text }: { text: string }) => <Text style={styles.text}>{`\u3000\u3000${text}`}</Text>;

const styles = StyleSheet.create({
  page: { paddingTop: 26, paddingBottom: 100, paddingHorizontal: 15 },
  heading: {
    marginBottom: 26,
    fontSize: 20,
    lineHeight: 30,
    fontWeight: 'bold',
    textAlign: 'center',
    color: Palette.Text.Primary,
  },
  title: { marginVertical: 20, fontSize: 16, lineHeight: 26, fontWeight: 'bold', color: Palette.Text.Primary },
  text: { fontSize: 14, lineHeight: 26, color: Palette.Text.Primary },
});

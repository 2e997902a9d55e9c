/*
 * Renders a titled card whose content can be folded away by its user or by its parent. The open
 * state is local, and a copy of the last `expand` value reveals when the parent has changed its
 * mind. Title and toggle can each be replaced by a React element.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { isValidElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { CreditscoreIconFont } from '../look/icons';

type CollapsibleCardProps = {
  /**
   * The default title applies only to undefined; null gives an empty heading.
   */
  title?: ReactNode;
  /** Label of the expand button. A React element replaces the whole button. */
  expandTitle?: ReactNode;
  /**
   * Expands or collapses the card, initially and whenever this value changes. In between, the user can toggle the card.
   */
  expand?: boolean;
  /**
   * Unmounted while the card is collapsed, so local state inside the children is lost.
   */
  children?: ReactNode;
};

export function CollapsibleCard({
  title = '标题',
  expandTitle = '展开信息',
  expand = true,
  children,
}: CollapsibleCardProps) {
  const [lastExpand, setLastExpand] = useState(expand);
  const [isOpen, setOpen] = useState(expand);
  // Setting state during rendering makes React render again before it shows anything, so the
  // outdated state never appears, as it could with an effect. If the user closes a card with
  // `expand` true, rerenders with true leave it closed; a change to false and back to true opens
  // it. `lastExpand` must be updated too, or the condition would stay true and rendering would
  // loop.
  if (lastExpand !== expand) {
    setLastExpand(expand);
    setOpen(expand);
  }

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        {isValidElement(title) ? (
          title
        ) : (
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        )}
        {isValidElement(expandTitle) ? (
          expandTitle
        ) : (
          <Touchable aria-expanded={isOpen} hitSlop={12} onPress={() => setOpen(!isOpen)} style={styles.toggle}>
            <Text style={styles.toggleText}>{isOpen ? '收起信息' : expandTitle}</Text>
            <View style={isOpen && styles.turned}>
              <CreditscoreIconFont name="creditscore-arrow-down" size={12} color={Colors.PlaceholderTextColor} />
            </View>
          </Touchable>
        )}
      </View>
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 10, backgroundColor: Colors.White },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    marginTop: 10,
    paddingHorizontal: 15,
  },
  title: { fontSize: 17, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  toggleText: { fontSize: 14, color: Colors.PlaceholderTextColor },
  turned: { transform: [{ rotate: '180deg' }] },
  content: { marginBottom: 10 },
});

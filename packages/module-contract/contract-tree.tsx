/*
 * Draws a contract's card with the cards of its correlated contracts nested below it.
 * `ContractTree` renders itself for each correlated contract with `depth` raised by one and leaves
 * the look of the card to `renderCard`, which places the toggle it is handed. Every level keeps
 * its own expanded state. Collapsing a level unmounts the levels below it, so they start collapsed
 * when it is opened again.
 */
import { useApplicationContext } from '@pelloq/application';
import { DivideBorderStyles } from '@pelloq/look';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type ReactNode, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { Colors } from './colors';

type Correlated<Contract> = { sysNo?: string | number; correlatedList?: Contract[] };

type ContractTreeProps<Contract> = {
  contract: Contract;
  /**
   * Renders the card of a contract or of one of its correlated contracts. `toggle` is the button that shows or hides
   * the correlated contracts of the card.
   */
  renderCard: (contract: Contract, toggle: ReactNode, isCorrelated: boolean) => ReactNode;
  /**
   * Left out for the outermost contract, which makes it 0; the first correlated level gets 1.
   */
  depth?: number;
};

/**
 * Contract card that expands to show correlated contracts, which amend, supplement or terminate the contract. Their
 * cards can be expanded as well.
 */
export function ContractTree<Contract extends Correlated<Contract>>({
  contract,
  renderCard,
  depth = 0,
}: ContractTreeProps<Contract>) {
  const [isExpanded, setExpanded] = useState(false);
  // A missing list counts as empty. `renderCard` then gets `false` instead of a toggle, which
  // React renders as nothing.
  const correlated = contract.correlatedList ?? [];
  // The outermost level alone draws the white rounded frame; nested levels sit inside it and start
  // with a divider.
  const isCorrelated = depth > 0;

  function toggle() {
    // Must be called along with the state change, as it animates the next layout that results from
    // it.
    LayoutAnimation.configureNext(layoutAnimConfig);
    setExpanded(!isExpanded);
  }

  return (
    <View style={!isCorrelated && styles.frame}>
      {isCorrelated && <View style={[styles.divider, DivideBorderStyles.top]} />}
      {renderCard(contract, correlated.length > 0 && <Toggle isExpanded={isExpanded} onPress={toggle} />, isCorrelated)}
      {isExpanded &&
        correlated.map((each, index) => (
          <ContractTree key={each.sysNo ?? index} contract={each} renderCard={renderCard} depth={depth + 1} />
        ))}
    </View>
  );
}

const fade = { type: 'easeInEaseOut', property: 'opacity' } as const;
/**
 * Has no `create` entry, so newly shown cards appear without a fade of their own.
 */
const layoutAnimConfig = { duration: 300, update: fade, delete: fade };

function Toggle({ isExpanded, onPress }: { isExpanded: boolean; onPress: () => void }) {
  const { primaryColor } = useApplicationContext();
  return (
    <Touchable aria-expanded={isExpanded} hitSlop={20} onPress={onPress} style={styles.toggle}>
      <Text style={[styles.label, { color: primaryColor }]}>{isExpanded ? '收起' : '展开'}</Text>
      <Icon
        name="icnavigation_arrow_right"
        size={12}
        color={primaryColor}
        style={isExpanded ? styles.up : styles.down}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 8, backgroundColor: Colors.White },
  divider: { marginHorizontal: 14 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  label: { fontSize: 12 },
  up: { transform: [{ rotate: '-90deg' }] },
  down: { transform: [{ rotate: '90deg' }] },
});

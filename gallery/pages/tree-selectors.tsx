/*
 * Shows the selectors for organisations, areas and categories inside `WithSandbox`. Each variant
 * wraps its selector in `WithSelection`, which hands it a callback and prints the names of the
 * chosen nodes below.
 */
import { AreaSelect, CategorySelectTree, MaterialProductCategorySelect } from '@pelloq/business/for-hosts';
import { OrganizationSelect } from '@pelloq/choosers/organization-select';
import type { Choice, Group } from '@pelloq/choosers/select-tree';
import { Text } from '@pelloq/ui-kit/text';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Variants } from '../Variants';
import { WithSandbox } from '../WithSandbox';

export const title = 'Organisations, areas, categories';

export function Page() {
  return (
    <WithSandbox>
      <Variants
        variants={{
          组织: () => <WithSelection>{show => <OrganizationSelect onSelectChange={show} />}</WithSelection>,
          // Passes an empty `permissionParam` instead of omitting it, unlike the variant above.
          有权限的组织: () => (
            <WithSelection>
              {show => <OrganizationSelect permissionParam={{}} showShortName multiple onSelectChange={show} />}
            </WithSelection>
          ),
          地区: () => <WithSelection>{show => <AreaSelect multiple onSelectChange={show} />}</WithSelection>,
          // The text below starts empty despite the given codes and changes when the selector
          // first calls `onSelectChange`.
          已选地区: () => (
            <WithSelection>
              {show => <AreaSelect areaCodes={['420100', '420500']} onSelectChange={show} />}
            </WithSelection>
          ),
          境外: () => <WithSelection>{show => <AreaSelect abroad onSelectChange={show} />}</WithSelection>,
          品类: () => <WithSelection>{show => <CategorySelectTree multiple onSelectChange={show} />}</WithSelection>,
          商品类别: () => (
            <WithSelection>
              {show => <MaterialProductCategorySelect multiple onlyLeafCanCheck onSelectChange={show} />}
            </WithSelection>
          ),
        }}
      />
    </WithSandbox>
  );
}

/**
 * The function itself is generic, so the same callback fits selectors whose values have different
 * types, as long as these have a `name`.
 */
type Show = <Value extends { name: string }>(node: unknown, checked: boolean, chosen: Choice<Value>[]) => void;

/** Displays a selector and, below it, the names of the selected nodes. */
function WithSelection({ children }: { children: (show: Show) => ReactNode }) {
  // Each call replaces the whole text with the current choice: two nodes give "A、B", and an empty
  // array clears it. The cast to `Group` isn't checked at run time, so every chosen entry must
  // have a `value`.
  const [names, setNames] = useState('');
  return (
    <>
      <View style={styles.selector}>
        {children((_, _checked, chosen) => {
          setNames(chosen.map(choice => (choice as Group<{ name: string }>).value.name).join('、'));
        })}
      </View>
      <Text style={styles.chosen}>{names}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  selector: { flex: 1 },
  chosen: { padding: 12, fontSize: 13 },
});

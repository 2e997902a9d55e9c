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
          组织: () => <Chosen>{show => <OrganizationSelect onSelectChange={show} />}</Chosen>,
          有权限的组织: () => (
            <Chosen>
              {show => <OrganizationSelect permissionParam={{}} showShortName multiple onSelectChange={show} />}
            </Chosen>
          ),
          地区: () => <Chosen>{show => <AreaSelect multiple onSelectChange={show} />}</Chosen>,
          已选地区: () => (
            <Chosen>{show => <AreaSelect areaCodes={['420100', '420500']} onSelectChange={show} />}</Chosen>
          ),
          境外: () => <Chosen>{show => <AreaSelect abroad onSelectChange={show} />}</Chosen>,
          品类: () => <Chosen>{show => <CategorySelectTree multiple onSelectChange={show} />}</Chosen>,
          商品类别: () => (
            <Chosen>{show => <MaterialProductCategorySelect multiple onlyLeafCanCheck onSelectChange={show} />}</Chosen>
          ),
        }}
      />
    </WithSandbox>
  );
}

type Show = <Value extends { name: string }>(node: unknown, checked: boolean, chosen: Choice<Value>[]) => void;

/** A selector over the names that it hands back. */
function Chosen({ children }: { children: (show: Show) => ReactNode }) {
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

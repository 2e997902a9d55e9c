import { Colors } from '@pelloq/look';
import { TabsToCome } from '@pelloq/records/status-tabs';
import { Query } from '@pelloq/ui-kit/query';
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { useState } from 'react';
import type { RootScreenProps } from '../routes';
import { checkAnswer } from './answers';
import { DynamicListPage } from './DynamicListPage';
import { type DynamicCategory, useDynamicCategory, withEverything } from './dynamics';

export function DynamicListScreen({ route }: RootScreenProps<'DynamicListScreen'>) {
  const { query, dynamicCategorys } = useDynamicCategory();

  return (
    <Query queryResult={query} translateBusinessError={checkAnswer} renderLoading={() => <TabsToCome />}>
      {dynamicCategorys && (
        <CategoryTabs categories={withEverything(dynamicCategorys)} first={`${route.params.categoryId ?? ''}`} />
      )}
    </Query>
  );
}

type CategoryTabsProps = {
  categories: DynamicCategory[];
  /** Code of the category to begin with. */
  first: string;
};

function CategoryTabs({ categories, first }: CategoryTabsProps) {
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      categories.findIndex(({ code }) => `${code}` === first),
    ),
  );

  return (
    <SwipeTabs
      tabs={categories.map(({ code, name }) => ({ key: `${code}`, title: name }))}
      index={index}
      onIndexChange={setIndex}
      color={Colors.PrimaryColor}
      scrollable
      renderScene={({ key }) => <DynamicListPage categoryId={key} categories={categories} />}
    />
  );
}

/*
 * Loads the news categories and then shows a swipeable tab for each, preceded by one for all
 * categories. The category code serves as the tab key and is passed on as the `categoryId` that
 * the page sends with its request.
 */
import { Colors } from '@pelloq/look';
import { StatusTabsPlaceholder } from '@pelloq/records/status-tabs';
import { Query } from '@pelloq/ui-kit/query';
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { useState } from 'react';
import type { RootScreenProps } from '../routes';
import { DynamicListPage } from './DynamicListPage';
import { type DynamicCategory, prependAllCategory, useDynamicCategory } from './dynamics';
import { getNewsResponseError } from './getNewsResponseError';

export function DynamicListScreen({ route }: RootScreenProps<'DynamicListScreen'>) {
  const { query, dynamicCategorys } = useDynamicCategory();

  return (
    <Query
      queryResult={query}
      translateBusinessError={getNewsResponseError}
      renderLoading={() => <StatusTabsPlaceholder />}
    >
      {dynamicCategorys && (
        <CategoryTabs
          categories={prependAllCategory(dynamicCategorys)}
          initialCode={`${route.params.categoryId ?? ''}`}
        />
      )}
    </Query>
  );
}

type CategoryTabsProps = {
  categories: DynamicCategory[];
  /** Code of the category that is selected first. */
  initialCode: string;
};

/**
 * Mounted after the categories have loaded, so that the first index can be looked up in the
 * complete list.
 */
function CategoryTabs({ categories, initialCode }: CategoryTabsProps) {
  // Codes can be numbers, so both sides are compared as strings. With the codes '', 1 and 2, an
  // `initialCode` of '2' gives index 2, while an unknown '9' gives -1, which becomes 0, the tab
  // for all categories. The initializer runs once, so a later change of `initialCode` doesn't move
  // the selection.
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      categories.findIndex(({ code }) => `${code}` === initialCode),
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

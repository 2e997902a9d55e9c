/*
 * Connects the category tree to the two-column selection. The nodes keep their code, name and
 * children in `entity`, so the accessors unwrap them, while the route parameters are passed on as
 * they are.
 */
import type { CreditScreenProps } from '../routes';
import { TwoColumnCategorySelect } from './TwoColumnCategorySelect';
import { useCategoryTree } from './useCategoryTree';

export function ChooseCategoryScreen({ route: { params } }: CreditScreenProps<'ChooseCategoryScreen'>) {
  const { queryResult, categoryList } = useCategoryTree({ isNotPrams: params.isNotPrams });

  return (
    <TwoColumnCategorySelect
      queryResult={queryResult}
      categories={categoryList}
      getChildren={({ entity }) => entity.children ?? []}
      describe={({ entity }) => ({ code: entity.categoryCode, name: entity.categoryName })}
      params={params}
    />
  );
}

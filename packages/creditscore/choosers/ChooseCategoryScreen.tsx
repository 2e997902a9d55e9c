import type { CreditScreenProps } from '../routes';
import { TwoColumnChooser } from './TwoColumnChooser';
import { useCategoryTree } from './useCategoryTree';

export function ChooseCategoryScreen({ route: { params } }: CreditScreenProps<'ChooseCategoryScreen'>) {
  const { queryResult, categoryList } = useCategoryTree({ isNotPrams: params.isNotPrams });

  return (
    <TwoColumnChooser
      queryResult={queryResult}
      categories={categoryList}
      getChildren={({ entity }) => entity.children ?? []}
      describe={({ entity }) => ({ code: entity.categoryCode, name: entity.categoryName })}
      params={params}
    />
  );
}

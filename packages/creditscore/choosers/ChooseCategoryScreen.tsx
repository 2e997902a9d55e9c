import type { CreditScreenProps } from '../routes';
import { TwoColumnChooser } from './TwoColumnChooser';
import { useCategoryTree } from './useCategoryTree';

export function ChooseCategoryScreen({ navigation, route }: CreditScreenProps<'ChooseCategoryScreen'>) {
  const { callback, isMultiSelect, multiCallBack, multiDefaultData, isNotPrams } = route.params;
  const { queryResult, categoryList } = useCategoryTree({ isNotPrams });

  return (
    <TwoColumnChooser
      queryResult={queryResult}
      categories={categoryList}
      childrenOf={({ entity }) => entity.children ?? []}
      describe={({ entity }) => ({ code: entity.categoryCode, name: entity.categoryName })}
      multiple={isMultiSelect}
      chosenAtFirst={multiDefaultData}
      onConfirm={chosen => {
        if (isMultiSelect) multiCallBack?.(chosen);
        else callback?.(chosen[0]);
        navigation.goBack();
      }}
    />
  );
}

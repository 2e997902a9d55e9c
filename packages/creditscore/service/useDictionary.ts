import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { createTypeCheckingJsonParser, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { groupBy } from '@pelloq/records/group-by';
import { createSharedDataHooks } from '@pelloq/records/shared-data';
import { useEffect } from 'react';
import { RuleSubtypeEnum } from './codes';
import { KEYDICTIONARY } from './keys';

/** Code of the evaluation service, with its display label. */
export type DictItem = { label: string; type: string; value: number | string };

export type Dictionary = Record<(typeof types)[number], DictItem[]>;

const types = [
  'AcquireTypeEnum',
  'AppealStatusEnum',
  'AssessStatusEnum',
  'AttachmentTypeEnum',
  'BooleanFlagEnum',
  'BusinessTypeEnum',
  'CommonStatusEnum',
  'CreditTypeEnum',
  'CycleEnum',
  'DataPermissionTypeEnum',
  'DataStatusEnum',
  'ForcedUpgradeSystemCategoryLevelTypeEnum',
  'OperateTypeEnum',
  'OrganizationTypeEnum',
  'ParamActionTypeEnum',
  'ParamScopeTypeEnum',
  'ParamTypeEnum',
  'ParamUnitEnum',
  'ParamValueTypeEnum',
  'ResultDataTypeEnum',
  'RuleDataStatusEnum',
  'RuleSubtypeEnum',
  'RuleSubtypeLevelEnum',
  'RuleSystemEnum',
  'RuleTargetTypeEnum',
  'RuleTypeEnum',
  'SystemMenuTypeEnum',
  'WarningLevelEnum',
  'WarningStatusEnum',
  'WarningTypeEnum',
] as const;

const empty = Object.fromEntries(types.map(type => [type, []])) as unknown as Dictionary;

export const createRuleTypeOption = (label: string, value: DictItem['value']): DictItem => ({
  label,
  type: 'RuleSubtypeEnum',
  value,
});

/**
 * Options that replace the ones from the service. They are created only once, because selected options are compared by
 * reference.
 */
const fixed = {
  RuleSubtypeEnum: [
    createRuleTypeOption('信用', RuleSubtypeEnum.credit),
    createRuleTypeOption('履约', RuleSubtypeEnum.performance),
  ],
  RuleSubtypeLevelEnum: [
    createRuleTypeOption('信用', RuleSubtypeEnum.creditWarning),
    createRuleTypeOption('履约', RuleSubtypeEnum.performanceWarning),
  ],
};

const parseCodes = createTypeCheckingJsonParser(
  Object.fromEntries(types.map(type => [type, [createRuleTypeOption('', '')]])),
);
const parseDictionary = (text: string): Dictionary => ({ ...empty, ...parseCodes(text), ...fixed });
const defaultDictionary = parseDictionary('{}');

const codes = createSharedDataHooks<Dictionary>(() => {
  const [value] = useKeyValue(KEYDICTIONARY, undefined, parseDictionary);
  const request = useHttpClient<ResponseEnvelope<DictItem[]>>({
    name: 'creditscore',
    url: '/base/v1/dict/selectAll',
    option: { allowCancel: false },
  });

  async function load() {
    const { data: response } = await request();
    const items = response?.data;
    if (!Array.isArray(items) || items.length === 0) return;
    const byType = Object.fromEntries(groupBy(items, ({ type }) => String(type)));
    KeyValueStorage.setItem(KEYDICTIONARY, JSON.stringify(byType));
  }

  return { value, load };
}, defaultDictionary);

/**
 * Returns the code lists of the evaluation service by type, such as all rule types. With `refresh`, reloads them when
 * the screen mounts.
 */
export function useDictionary(refresh = false): Dictionary {
  const { data = defaultDictionary, refetch } = codes.useQuery();
  useEffect(() => {
    // If the request fails, the stored codes stay in use.
    if (refresh) void refetch();
  }, [refresh, refetch]);
  return data;
}

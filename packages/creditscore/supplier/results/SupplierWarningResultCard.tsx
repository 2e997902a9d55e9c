/*
 * Shows one warning as a card whose icon stands for type and level. Pressing the icon opens a
 * dialog with the trigger condition. The icon's name is built from the two codes and looked up in
 * the colour table, which also decides whether an icon appears at all.
 */
import { RecordCard } from '@pelloq/records/record-card';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Colors } from '../../look';
import { CreditscoreIconFont, type CreditscoreIconName } from '../../look/icons';
import { RuleSubtypeEnum } from '../../service/codes';
import type { SupplierWarningResult } from './resultLists';

const yellow = Colors.CautionColor;

/** Icon colours of the warning levels. Each icon name contains the codes of a warning type and a level. */
const levelColors: { [Name in CreditscoreIconName]?: string } = {
  ic_2240: yellow,
  ic_2250: Colors.AccentColor,
  ic_2260: Colors.DangerColor,
  ic_2310: yellow,
  ic_2320: Colors.AccentColor,
  ic_2330: Colors.DangerColor,
};

/**
 * Used if a result has no level.
 */
const LOWEST_LEVEL = 10;

export const SupplierWarningResultCard = ({ result }: { result: SupplierWarningResult }) => (
  <RecordCard
    title={result.warningLevelDesc}
    tag={<WarningIcon {...result} />}
    rows={[
      ['评价项目', result.projectName],
      ['评价单位', result.organizationName],
      ['所属品类', result.categoryName],
      ['预警时间', result.triggerDateDesc],
    ]}
    empty="--"
  />
);

/** Icon button that shows what triggered the warning. */
function WarningIcon({
  warningType = RuleSubtypeEnum.performanceWarning,
  warningLevel = LOWEST_LEVEL,
  triggerCondition = '--',
}: SupplierWarningResult) {
  // The codes are joined as text, not added: type 23 and level 10 give `ic_2310`, which is yellow.
  // The cast isn't checked at runtime, so the table lookup below has to reject names without an
  // entry.
  const name = `ic_${warningType}${warningLevel}` as CreditscoreIconName;
  const showCause = () =>
    Dialog.show({ title: '预警触发条件', message: triggerCondition, actions: [{ title: '确定' }] });

  if (!levelColors[name]) return null;
  return (
    <Touchable aria-label="预警触发条件" hitSlop={8} onPress={showCause}>
      <CreditscoreIconFont name={name} size={30} color={levelColors[name]} />
    </Touchable>
  );
}

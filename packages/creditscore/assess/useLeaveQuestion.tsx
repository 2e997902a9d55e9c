import { useStable } from '@pelloq/hooks';
import { useStepBack } from '@pelloq/navigation/step-back';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { useNavigation } from '@react-navigation/native';
import { createContext, type Dispatch, type ReactNode, type SetStateAction, use, useEffect, useState } from 'react';
import type { RuleCards } from '../rules/useRuleCards';
import type { RuleRow } from '../service/ruleRecords';

/** Once something has been entered in a form, every way back asks first. */
export function useLeaveQuestion(isEdited: boolean) {
  const navigation = useNavigation();
  useStepBack(isEdited, () =>
    Dialog.show({
      title: '提示',
      message: '你正在编辑中,是否退出当前页面？',
      actions: [{ title: '取消' }, { title: '确定', onPress: navigation.goBack }],
    }),
  );
}

const EditedForms = createContext<{ edited: number; setEdited: Dispatch<SetStateAction<number>> }>({
  edited: 0,
  setEdited() {},
});

/** Asks on behalf of all forms in a screen, also of those on a tab out of sight. */
export function LeaveQuestion({ children }: { children: ReactNode }) {
  const [edited, setEdited] = useState(0);
  useLeaveQuestion(edited > 0);
  return <EditedForms value={{ edited, setEdited }}>{children}</EditedForms>;
}

/**
 * Tells the `LeaveQuestion` around a form whether something has been entered in it. Gives whether that is so in another
 * form of the screen.
 */
function useEdited(isEdited: boolean) {
  const { edited, setEdited } = use(EditedForms);
  useEffect(() => {
    if (!isEdited) return;
    setEdited(count => count + 1);
    return () => setEdited(count => count - 1);
  }, [isEdited, setEdited]);
  return edited > Number(isEdited);
}

/**
 * For a page of cards, of which one has been written: the page closes by `leave`, unless something has been entered on
 * another card by then, or in another form of the screen.
 */
export function useLeavingCards(cards: RuleCards, leave: () => void) {
  const hasOtherForms = useEdited(cards.isEdited);
  return useStable((written: RuleRow, startAnew: () => void) => {
    if (!hasOtherForms && !cards.isEditedBeside(written)) return leave();
    cards.remove(written);
    startAnew();
  });
}

import { useStableCallback } from '@pelloq/hooks';
import { useInterceptBack } from '@pelloq/navigation/intercept-back';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { useNavigation } from '@react-navigation/native';
import { createContext, type Dispatch, type ReactNode, type SetStateAction, use, useEffect, useState } from 'react';
import type { RuleCardForms } from '../rules/useRuleCardForms';
import type { RuleRow } from '../service/ruleRecords';

/** Asks for confirmation when the user goes back from a form with unsaved input. */
export function useConfirmLeave(isEdited: boolean) {
  const navigation = useNavigation();
  useInterceptBack(isEdited, () =>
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

/**
 * Asks for confirmation when the user goes back from a screen with several forms and any of them has unsaved input.
 * This includes forms on hidden tabs.
 */
export function ConfirmLeaveProvider({ children }: { children: ReactNode }) {
  const [edited, setEdited] = useState(0);
  useConfirmLeave(edited > 0);
  return <EditedForms value={{ edited, setEdited }}>{children}</EditedForms>;
}

/**
 * Reports to the surrounding `ConfirmLeaveProvider` whether this form has unsaved input. Returns whether another form
 * on the same screen has unsaved input.
 */
function useOtherFormsEdited(isEdited: boolean) {
  const { edited, setEdited } = use(EditedForms);
  useEffect(() => {
    if (!isEdited) return;
    setEdited(count => count + 1);
    return () => setEdited(count => count - 1);
  }, [isEdited, setEdited]);
  return edited > Number(isEdited);
}

/**
 * Returns a function to call after a card of the page has been submitted. The function closes the page with `leave`. If
 * other cards or forms on the screen have unsaved input, it only clears the submitted card.
 */
export function useLeaveAfterSubmit(cards: RuleCardForms, leave: () => void) {
  const hasOtherForms = useOtherFormsEdited(cards.isEdited);
  return useStableCallback((written: RuleRow, startNewRecord: () => void) => {
    if (!hasOtherForms && !cards.hasOtherInput(written)) return leave();
    cards.remove(written);
    startNewRecord();
  });
}

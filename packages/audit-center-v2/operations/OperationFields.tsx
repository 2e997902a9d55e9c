/*
 * Turns the definition of an operation into a column of inputs, showing a section when the
 * definition asks for it. The entered values belong to the form that the caller passes in: the
 * fields read from `entries` and report back through `change`, so nothing is stored here. The same
 * fields serve the bottom sheet and the full screen, and `place` switches the container around
 * them. An operation that needs a target but has none shows a message instead of both fields and
 * footer, so it can't be submitted from here.
 */
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Empty } from '../controls/Empty';
import { AddSignPosition } from './fields/AddSignPosition';
import { ApprovalMemberSelector } from './fields/ApprovalMemberSelector';
import { ApprovalSuggestion } from './fields/ApprovalSuggestion';
import { ComebackNode } from './fields/ComebackNode';
import type { OperationForm } from './useOperationForm';

type OperationFieldsProps = {
  /**
   * Created by the caller, so the entered values outlive these fields when a sheet unmounts them.
   */
  form: OperationForm;
  place: 'sheet' | 'screen';
  /** Title of the comment field. */
  remarkTitle?: string;
  /**
   * Set to false to hide the comment and its attachments together, as the forward screen does.
   */
  hasRemark?: boolean;
  /** Buttons below the fields. Hidden until the fields are displayed. */
  footer: ReactNode;
};

/** Form fields of an operation. Renders them after the available options have loaded. */
export function OperationFields({ form, place, remarkTitle, hasRemark = true, footer }: OperationFieldsProps) {
  const { operation, instance, entries, change, attachments, query, returnNodes } = form;

  // Both candidates are constants of this module. A wrapper created during rendering would be a
  // new component type each time, so React would remount the inputs and they would lose focus.
  const Fields = place === 'sheet' ? SheetFields : ScreenFields;
  // Of the operations, `rollback` is the one that sets `target`. The others leave it undefined and
  // never get the message about a missing node.
  const hasNoTarget = operation.target === true && !entries.target;
  const isReady = !query.loading && !query.error && !hasNoTarget;
  // While there is just a loading state, an error or the empty message to show, the sheet gets a
  // fixed height of 320. Once the fields are displayed, their content determines the height.
  const sheetLayout = isReady ? styles.shrinking : styles.message;

  return (
    <View style={place === 'sheet' ? sheetLayout : styles.fill}>
      <Query queryResult={query}>
        {hasNoTarget ? (
          <Empty text="没有找到相关退回节点" />
        ) : (
          <>
            <Fields>
              {operation.position && (
                <AddSignPosition
                  look={place === 'sheet' ? 'buttons' : 'boxes'}
                  orSign={instance.orSign === true}
                  value={entries.position}
                  onChange={position => change({ position })}
                />
              )}
              {operation.members && (
                <ApprovalMemberSelector
                  {...operation.members}
                  value={entries.members}
                  onChange={members => change({ members })}
                />
              )}
              {entries.target && (
                <ComebackNode
                  {...instance}
                  approvedUsers={returnNodes}
                  value={entries.target}
                  callBack={target => change({ target })}
                />
              )}
              {hasRemark && (
                <ApprovalSuggestion
                  title={remarkTitle}
                  placeholder={operation.placeholder}
                  value={entries.comment}
                  onChange={comment => change({ comment })}
                  attachments={attachments}
                />
              )}
            </Fields>
            {footer}
          </>
        )}
      </Query>
    </View>
  );
}

/** Fields on a bottom sheet. Grows with its content up to the sheet's maximum height. */
const SheetFields = ({ children }: { children: ReactNode }) => (
  <ScrollView style={styles.shrinking} contentContainerStyle={styles.sheet}>
    {children}
  </ScrollView>
);

const ScreenFields = ({ children }: { children: ReactNode }) => (
  <KeyboardAwareScrollView contentContainerStyle={styles.screen}>{children}</KeyboardAwareScrollView>
);

/**
 * `shrinking` is needed on the outer view as well as on the scroll view. React Native views don't
 * shrink by default, so without it on both, long content would push the footer out of the sheet
 * instead of scrolling above it.
 */
const styles = StyleSheet.create({
  message: { height: 320 },
  fill: { flex: 1 },
  shrinking: { flexGrow: 0, flexShrink: 1 },
  sheet: { paddingTop: 12, paddingHorizontal: 4 },
  screen: { gap: 12, padding: 12 },
});

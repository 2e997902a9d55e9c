/*
 * Holds the approvals in one array in memory and answers lookups and the tabs of the list from it.
 * Callers get the instances themselves, not copies, and change them in place, so later queries see
 * the new state. New approvals go to the front.
 */
import { Action, type ApprovalSample, findOpenTask, type Instance, Status } from './instances';
import { createApprovalSamples } from './samples';

/** Tabs of the approval list. */
export const Search = { TO_DO: 1, HANDLED: 2, OWN: 3, COPIED: 4 } as const;

/**
 * Actions that don't count as a decision by the user. Any action missing here puts the approval in
 * the user's handled tab, which matters when `Action` gets a new value.
 */
const notDecided: number[] = [
  Action.NOT_START,
  Action.IN_PROGRESS,
  Action.SEND,
  Action.CC,
  Action.CANCEL,
  Action.RESUBMIT,
];

export function createApprovals(records: ApprovalSample[]) {
  const instances = createApprovalSamples(records);

  // `filter` returns a new array, so sorting it leaves the order of `instances` alone.
  const getHistory = (kindCode: string, bizId: string) =>
    instances
      .filter(instance => instance.kind.code === kindCode && instance.bizId === bizId)
      .sort((a, b) => a.startTime - b.startTime);

  const isListed = (instance: Instance, userId: string, search: number) => {
    switch (search) {
      case Search.TO_DO:
        return instance.status === Status.ACTIVE && findOpenTask(instance, userId) !== undefined;
      case Search.HANDLED:
        // Looks at all nodes, not just the current one, so an approval stays in this tab after it
        // has moved on. It can be in the to-do tab at the same time.
        return instance.nodes.some(({ operations }) =>
          operations.some(({ user, action }) => user.id === userId && !notDecided.includes(action)),
        );
      case Search.OWN:
        return instance.from.id === userId;
      case Search.COPIED:
        return instance.copies.some(({ id }) => id === userId);
      default:
        return false;
    }
  };

  return {
    add: (instance: Instance) => instances.unshift(instance),
    count: () => instances.length,
    find: (id?: string) => instances.find(instance => instance.id === id),
    // Compares `bizId` alone, whatever the kind, and returns the match closest to the front.
    findBill: (bizId?: string) => instances.find(instance => instance.bizId === bizId),
    findTask(taskId?: string) {
      for (const instance of instances) {
        const task = instance.nodes.flatMap(({ operations }) => operations).find(({ taskId: id }) => id === taskId);
        if (task) return { instance, task };
      }
    },
    /** Returns all approvals of a business record, the oldest first. */
    getHistory,
    /** Returns the newest approval of a business record. The status of the record depends on it. */
    findLatest: (kindCode: string, bizId: string) => getHistory(kindCode, bizId).at(-1),
    list: (userId: string, search: number) => instances.filter(instance => isListed(instance, userId, search)),
  };
}

export type Approvals = ReturnType<typeof createApprovals>;

/**
 * Storage key of a token that a host app may have saved for the approval center. The app's own sign-in uses another
 * key.
 */
export const KEYS_USER_TOKEN = 'USER_TOKEN';
export const KEYS_OSTREL_USER_TOKEN = 'USER_OSTREL_TOKEN';

/**
 * Event that notifies the lists of other apps after an operation has changed an approval. This app's lists update
 * without it.
 */
export const EMITTER_APPROVAL_OP_CHANGE_STATUS = 'approvalOpChangeStatus';

/** Levels of the first and the last node of an approval flow. */
export const LEVEL_TOP = 0;
export const LEVEL_LAST = 999;

/** Values of an approval's `source`: the older or the newer approval system. */
export const APPROVAL_LIST_ITEM_SOURCE_OLD_DATA = 1;
export const APPROVAL_LIST_ITEM_SOURCE_NEW_DATA = 2;

export const TOUCH_SLOP = { top: 10, left: 10, bottom: 10, right: 10 };

/** Device events that open (true) or close (false) the sheet of an operation. */
export const APPROVAL_AGREE_EVENT_NAME = 'APPROVAL_AGREE_EVENT_NAME';
export const APPROVAL_REJECT_EVENT_NAME = 'APPROVAL_REJECT_EVENT_NAME';
export const APPROVAL_FORWARD_EVENT_NAME = 'APPROVAL_FORWARD_EVENT_NAME';
export const APPROVAL_CC_EVENT_NAME = 'APPROVAL_CC_EVENT_NAME';
export const APPROVAL_COUNTERSIGN_EVENT_NAME = 'APPROVAL_COUNTERSIGN_EVENT_NAME';
export const APPROVAL_ROLLBACK_EVENT_NAME = 'APPROVAL_ROLLBACK_EVENT_NAME';

/** Device event for a confirmed quick decision: true approves, false rejects. */
export const APPROVE_AGREE_CONFIRM_EVENT_NAME = 'APPROVE_AGREE_CONFIRM_EVENT_NAME';

/** Storage key for the event name of the sheet that was opened or closed last. */
export const CURRENT_MODAL_EVENT_NAME = 'CURRENT_MODAL_EVENT_NAME';

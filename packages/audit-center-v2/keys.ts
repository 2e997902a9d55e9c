/** Tokens that a host may have stored for the approval center; not the key of the app's own sign-in. */
export const KEYS_USER_TOKEN = 'USER_TOKEN';
export const KEYS_OSTREL_USER_TOKEN = 'USER_OSTREL_TOKEN';

/** Tells other apps' lists that an operation has moved an instance; those here follow by themselves. */
export const EMITTER_APPROVAL_OP_CHANGE_STATUS = 'approvalOpChangeStatus';

/** Levels of the first and the last node of a flow. */
export const LEVEL_TOP = 0;
export const LEVEL_LAST = 999;

/** `source` of an instance. */
export const APPROVAL_LIST_ITEM_SOURCE_OLD_DATA = 1;
export const APPROVAL_LIST_ITEM_SOURCE_NEW_DATA = 2;

export const TOUCH_SLOP = { top: 10, left: 10, bottom: 10, right: 10 };

/** Device events that show (true) or hide an operation's sheet. */
export const APPROVAL_AGREE_EVENT_NAME = 'APPROVAL_AGREE_EVENT_NAME';
export const APPROVAL_REJECT_EVENT_NAME = 'APPROVAL_REJECT_EVENT_NAME';
export const APPROVAL_FORWARD_EVENT_NAME = 'APPROVAL_FORWARD_EVENT_NAME';
export const APPROVAL_CC_EVENT_NAME = 'APPROVAL_CC_EVENT_NAME';
export const APPROVAL_COUNTERSIGN_EVENT_NAME = 'APPROVAL_COUNTERSIGN_EVENT_NAME';
export const APPROVAL_ROLLBACK_EVENT_NAME = 'APPROVAL_ROLLBACK_EVENT_NAME';

/** Device event of a confirmed quick decision: true agrees, false refuses. */
export const APPROVE_AGREE_CONFIRM_EVENT_NAME = 'APPROVE_AGREE_CONFIRM_EVENT_NAME';

/** Where the name of the sheet is stored whose visibility changed last. */
export const CURRENT_MODAL_EVENT_NAME = 'CURRENT_MODAL_EVENT_NAME';

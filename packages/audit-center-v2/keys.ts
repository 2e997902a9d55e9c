/**
 * Storage key of a token that only other apps that use this package store. The token of this app's sign-in has another
 * key.
 */
export const KEYS_USER_TOKEN = 'USER_TOKEN';
export const KEYS_OSTREL_USER_TOKEN = 'USER_OSTREL_TOKEN';

/**
 * Event that is emitted after an operation has changed an approval. Other apps that use this package then reload their
 * lists. This app's lists reload without the event.
 */
export const EMITTER_APPROVAL_OP_CHANGE_STATUS = 'approvalOpChangeStatus';

/** Level of the first node in an approval flow. */
export const LEVEL_TOP = 0;
/** Level of the last node in an approval flow. */
export const LEVEL_LAST = 999;

/** `source` of an approval from the older approval system. */
export const APPROVAL_LIST_ITEM_SOURCE_OLD_DATA = 1;
/** `source` of an approval from the newer approval system. */
export const APPROVAL_LIST_ITEM_SOURCE_NEW_DATA = 2;

export const TOUCH_SLOP = { top: 10, left: 10, bottom: 10, right: 10 };

/**
 * Name of the device event that opens (true) or closes (false) the bottom sheet for approving. The events below do the
 * same for the other operations.
 */
export const APPROVAL_AGREE_EVENT_NAME = 'APPROVAL_AGREE_EVENT_NAME';
export const APPROVAL_REJECT_EVENT_NAME = 'APPROVAL_REJECT_EVENT_NAME';
export const APPROVAL_FORWARD_EVENT_NAME = 'APPROVAL_FORWARD_EVENT_NAME';
export const APPROVAL_CC_EVENT_NAME = 'APPROVAL_CC_EVENT_NAME';
export const APPROVAL_COUNTERSIGN_EVENT_NAME = 'APPROVAL_COUNTERSIGN_EVENT_NAME';
export const APPROVAL_ROLLBACK_EVENT_NAME = 'APPROVAL_ROLLBACK_EVENT_NAME';

/**
 * Name of the device event that is emitted when the user approves (true) or rejects (false) with the buttons of the
 * detail screen, without entering a comment.
 */
export const APPROVE_AGREE_CONFIRM_EVENT_NAME = 'APPROVE_AGREE_CONFIRM_EVENT_NAME';

/** Storage key for the device event of the bottom sheet that was opened or closed last. */
export const CURRENT_MODAL_EVENT_NAME = 'CURRENT_MODAL_EVENT_NAME';

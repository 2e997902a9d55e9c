import { createRef } from 'react';

/** The app's one "no permission" page, filled while it is mounted. */
export const permissionModalRef = createRef<{ show: () => void }>();

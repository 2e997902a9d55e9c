import { createRef } from 'react';

/** The app's one "no permission" page, filled while it is mounted. `show` gives whether the user gets to see it. */
export const permissionModalRef = createRef<{ show: () => boolean }>();

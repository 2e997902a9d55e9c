import { createRef } from 'react';

/** The app's "no permission" page, set while it is mounted. `show` returns whether the page will be shown. */
export const permissionModalRef = createRef<{ show: () => boolean }>();

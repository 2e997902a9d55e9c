import { createRef } from 'react';

/** Ref to the app's "no permission" page. `show` opens the page and returns whether it will be displayed. */
export const permissionModalRef = createRef<{ show: () => boolean }>();

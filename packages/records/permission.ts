import { createRef } from 'react';

/** Ref to the app's "no permission" page. `show` opens it. Returns false if it can't be shown at the moment. */
export const permissionModalRef = createRef<{ show: () => boolean }>();

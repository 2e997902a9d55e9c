import { fetchAhead, lazyRoot } from '@pelloq/navigation';
import type { ViewerProps } from '@pelloq/page-viewer';
import { useAuditTokenHeaders } from '../session';

/** Large, and needed by nobody who opens no bill. */
const Viewer = lazyRoot<ViewerProps>(() => import('@pelloq/page-viewer').then(viewer => viewer.Viewer));

/** Lets the viewer arrive while the page is asked for; one that doesn't is fetched again when it is shown. */
export const fetchViewer = () => {
  fetchAhead(Viewer).catch(() => {});
};

/** A low-code page whose requests tell the platform's own services who is signed in. */
export function ApprovalViewer(props: ViewerProps) {
  const { tokenHeaders } = useAuditTokenHeaders();
  return <Viewer {...props} axiosHeaders={tokenHeaders()} />;
}

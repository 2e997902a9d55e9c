import { fetchAhead, lazyRoot } from '@pelloq/navigation';
import type { ViewerProps } from '@pelloq/page-viewer';
import { useAuditTokenHeaders } from '../session';

/** Loaded lazily, because it is large and needed only when a bill is opened. */
const Viewer = lazyRoot<ViewerProps>(() => import('@pelloq/page-viewer').then(viewer => viewer.Viewer));

/**
 * Starts loading the viewer in parallel with the page's data. If that fails, it is loaded again when it is rendered.
 */
export const fetchViewer = () => {
  fetchAhead(Viewer).catch(() => {});
};

/** Viewer for a low-code page, whose requests to the platform's own services include the user's tokens. */
export function ApprovalViewer(props: ViewerProps) {
  const { tokenHeaders } = useAuditTokenHeaders();
  return <Viewer {...props} axiosHeaders={tokenHeaders()} />;
}

import { createLazyComponent, preloadLazyComponent } from '@pelloq/navigation';
import type { ViewerProps } from '@pelloq/page-viewer';
import { useAuditTokenHeaders } from '../session';

/**
 * Viewer for low-code pages. Loaded lazily, because it is large and only needed when the document (bill) of an approval
 * is displayed.
 */
const Viewer = createLazyComponent<ViewerProps>(() => import('@pelloq/page-viewer').then(viewer => viewer.Viewer));

/**
 * Starts loading the viewer's code in parallel with the page's data. If this fails, the code is loaded again when the
 * viewer is rendered.
 */
export const preloadLowCodeViewer = () => {
  preloadLazyComponent(Viewer).catch(() => {});
};

/** Viewer for a low-code page. The page's requests to the platform's own services include the user's tokens. */
export function ApprovalViewer(props: ViewerProps) {
  const { tokenHeaders } = useAuditTokenHeaders();
  return <Viewer {...props} axiosHeaders={tokenHeaders()} />;
}

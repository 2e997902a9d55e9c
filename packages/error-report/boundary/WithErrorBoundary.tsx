/*
 * Prepares the report options once and shares them with each component that is wrapped through the
 * returned function.
 */
import { getDeviceProfile } from '@pelloq/platform/device';
import { getAppVersion } from '@pelloq/platform/system';
import type { ComponentType } from 'react';
import { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';

/** Returns a higher-order component that wraps a component in an `ErrorBoundary`. */
export function WithErrorBoundary({ initParams, renderBoundary }: Omit<ErrorBoundaryProps, 'children'>) {
  const appName = getDeviceProfile().appId.split('.').pop();
  // `initParams` comes last, so the caller's values replace these defaults.
  const options = { debug: false, release: `${appName}@${getAppVersion()}`, dist: '1', ...initParams };

  // Each call creates a new component type. Calling it during a render would make React remount
  // the whole tree below.
  return function wrap<Props extends object>(Wrapped: ComponentType<Props>) {
    return function WrappedComponent(props: Props) {
      return (
        <ErrorBoundary initParams={options} renderBoundary={renderBoundary}>
          <Wrapped {...props} />
        </ErrorBoundary>
      );
    };
  };
}

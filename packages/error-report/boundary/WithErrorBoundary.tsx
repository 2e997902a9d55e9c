import { getProfile } from '@pelloq/platform/device';
import { appVersion } from '@pelloq/platform/system';
import type { ComponentType } from 'react';
import { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';

/** Turns a component into one whose failures are reported and covered. */
export function WithErrorBoundary({ initParams, renderBoundary }: Omit<ErrorBoundaryProps, 'children'>) {
  const appName = getProfile().appId.split('.').pop();
  const options = { debug: false, release: `${appName}@${appVersion()}`, dist: '1', ...initParams };

  return function guard<Props extends object>(Guarded: ComponentType<Props>) {
    return function GuardedComponent(props: Props) {
      return (
        <ErrorBoundary initParams={options} renderBoundary={renderBoundary}>
          <Guarded {...props} />
        </ErrorBoundary>
      );
    };
  };
}

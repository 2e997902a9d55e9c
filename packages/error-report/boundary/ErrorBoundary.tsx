import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ErrorPage } from './ErrorPage';
import { configureErrorReports, type ErrorReportOptions, reportError } from './errorReports';
import { subscribeToUncaughtErrors } from './uncaughtErrors';

export type ErrorBoundaryProps = {
  initParams: ErrorReportOptions;
  /** Replaces the default message of the error page. */
  renderBoundary?: ReactNode;
  children?: ReactNode;
};

type State = {
  hasError: boolean;
  /** False after the user has closed the error page. Later errors outside of rendering don't open it again. */
  visible: boolean;
  /** True if the children failed to render. They stay unmounted until the user closes the error page. */
  withoutChildren: boolean;
};

/**
 * Wraps the whole app. Reports uncaught errors and covers the app with an error page. Use `ScreenErrorBoundary` for a
 * single part of the app.
 */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  state: State = { hasError: false, visible: true, withoutChildren: false };
  private restore: (() => void) | undefined;

  static getDerivedStateFromError(): Partial<State> {
    return { hasError: true, withoutChildren: true };
  }

  componentDidMount() {
    configureErrorReports(this.props.initParams);
    const stop = subscribeToUncaughtErrors(error => {
      this.setState({ hasError: true });
      reportError(error);
    });
    const { error } = console;
    console.error = (...args: unknown[]) => {
      // Errors are reported to the server instead, so don't reveal them in the console.
      if (this.props.initParams.dsn) return;
      try {
        error(...args);
      } catch {
        // React logs each error that an error boundary has caught. On phones, logging throws if the error's properties
        // can't be read.
      }
    };
    this.restore = () => {
      stop();
      console.error = error;
    };
  }

  componentWillUnmount() {
    this.restore?.();
  }

  componentDidCatch(error: unknown, info: ErrorInfo) {
    reportError(error, { ...info });
  }

  render() {
    const { initParams, renderBoundary, children } = this.props;
    const { hasError, visible, withoutChildren } = this.state;
    // Users can close the error page. It is still shown while the children are unmounted, because the screen would
    // otherwise be blank.
    const isCovered = hasError && !initParams.debug && (visible || withoutChildren);

    return (
      <>
        {!withoutChildren && children}
        {isCovered && (
          <ErrorPage onBack={() => this.setState({ visible: false, withoutChildren: false })}>
            {renderBoundary}
          </ErrorPage>
        )}
      </>
    );
  }
}

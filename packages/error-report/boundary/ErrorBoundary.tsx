import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ErrorPage } from './ErrorPage';
import { type ReportOptions, reportError, startReports } from './errorReports';
import { onUncaughtError } from './uncaughtErrors';

export type ErrorBoundaryProps = {
  initParams: ReportOptions;
  /** Stands in place of the error page's notice. */
  renderBoundary?: ReactNode;
  children?: ReactNode;
};

type State = {
  hasError: boolean;
  /** Cleared for good once the user has closed the error page. */
  visible: boolean;
  /** The children failed while drawing: they are left out until the user wants them back. */
  withoutChildren: boolean;
};

/** Around the whole app: covers it after an error that nothing has caught. `ScreenBoundary` is for one part of it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  state: State = { hasError: false, visible: true, withoutChildren: false };
  private restore: (() => void) | undefined;

  static getDerivedStateFromError(): Partial<State> {
    return { hasError: true, withoutChildren: true };
  }

  componentDidMount() {
    startReports(this.props.initParams);
    const stop = onUncaughtError(error => {
      this.setState({ hasError: true });
      reportError(error);
    });
    const { error } = console;
    console.error = (...args: unknown[]) => {
      // What is reported needn't be shown to anybody who opens the console.
      if (this.props.initParams.dsn) return;
      try {
        error(...args);
      } catch {
        // React shows errors here, and a phone's console fails on those that throw when they are read.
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
    // Without its children the app would be an empty screen, so then the page comes back even after it was closed.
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

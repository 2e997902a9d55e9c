import { Component, type ErrorInfo, type ReactNode } from 'react';
import { reportError } from './boundary/errorReports';

type ScreenBoundaryProps = {
  /** Renders the replacement for the failed children. `retry` renders the children again. */
  renderError: (retry: () => void) => ReactNode;
  children: ReactNode;
};

/** Catches and reports render errors in one part of the app, so that the rest keeps working. */
export class ScreenErrorBoundary extends Component<ScreenBoundaryProps, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: unknown, info: ErrorInfo) {
    reportError(error, { ...info });
  }

  render() {
    if (this.state.failed) return this.props.renderError(() => this.setState({ failed: false }));
    return this.props.children;
  }
}

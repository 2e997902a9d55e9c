import { Component, type ErrorInfo, type ReactNode } from 'react';
import { reportError } from './boundary/errorReports';

type ScreenBoundaryProps = {
  /** Stands in the place of what failed; `retry` draws that anew. */
  renderError: (retry: () => void) => ReactNode;
  children: ReactNode;
};

/** Keeps an error that arises while drawing to one part of the app. */
export class ScreenBoundary extends Component<ScreenBoundaryProps, { failed: boolean }> {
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

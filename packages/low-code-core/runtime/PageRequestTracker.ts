import { getResponseErrorMessage, type PageResponse } from './responses';

type TrackedRun = {
  pendingCount: number;
  onRequest?: () => void;
  errorMessage?: string;
  end: (errorMessage?: string) => void;
};

/** Tracks the requests that a piece of page code sends, including those that it sends after earlier responses. */
export class PageRequestTracker {
  /** Page code that is currently running. New requests are counted as part of this run. */
  private current?: TrackedRun;

  /**
   * Runs a function and waits for all requests that page code sends during the call, including follow-up requests after
   * a response. Calls `onRequest` for each request. Resolves to the first error message of a service, if any.
   */
  waitForRequests(step: () => void, onRequest?: () => void) {
    return new Promise<string | undefined>(end => this.runStep({ pendingCount: 0, onRequest, end }, step));
  }

  /**
   * Runs a step of page code. All requests until the next event-loop task are counted as part of `run`, including those
   * in promise callbacks.
   */
  private runStep(run: TrackedRun, step: () => void) {
    run.pendingCount++;
    this.current = run;
    step();
    setTimeout(() => {
      if (this.current === run) this.current = undefined;
      run.pendingCount--;
      if (!run.pendingCount) run.end(run.errorMessage);
    });
  }

  /** Sends a request and counts it as pending for the page code that is running. */
  trackRequest(send: () => Promise<PageResponse>): Promise<PageResponse> {
    const run = this.current;
    if (!run) return send();
    run.onRequest?.();
    run.pendingCount++;
    return new Promise((resolve, reject) => {
      const settle = (step: () => void, answer?: PageResponse) => {
        run.errorMessage ??= getResponseErrorMessage(answer);
        this.runStep(run, step);
        run.pendingCount--;
      };
      send().then(
        answer => settle(() => resolve(answer), answer),
        failure => settle(() => reject(failure), failure.response),
      );
    });
  }

  /** Counts the load of a data source as a pending request of the page code that is running. */
  trackLoad(loading: Promise<unknown>) {
    const run = this.current;
    if (!run) return;
    run.onRequest?.();
    run.pendingCount++;
    const settle = () => {
      this.runStep(run, () => {});
      run.pendingCount--;
    };
    loading.then(settle, settle);
  }
}

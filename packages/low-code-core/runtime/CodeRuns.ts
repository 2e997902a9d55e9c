import { type PlainAnswer, refusalOf } from './answers';

type TrackedRun = {
  pendingCount: number;
  onRequest?: () => void;
  errorMessage?: string;
  end: (errorMessage?: string) => void;
};

/** Tracks the requests that a piece of page code sends, including those that it sends after earlier responses. */
export class CodeRuns {
  /** The run to which new requests of page code belong. */
  private current?: TrackedRun;

  /**
   * Runs a function and waits for all requests that page code sends in it and as a result of it. Calls `onRequest` for
   * each one. Resolves to the first error message of a service, if any.
   */
  waitForRequests(step: () => void, onRequest?: () => void) {
    return new Promise<string | undefined>(end => this.runStep({ pendingCount: 0, onRequest, end }, step));
  }

  /** Runs a step of page code. The run also includes requests in promise callbacks, until the next event-loop task. */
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

  /** Sends a request as part of the current run. */
  trackRequest(send: () => Promise<PlainAnswer>): Promise<PlainAnswer> {
    const run = this.current;
    if (!run) return send();
    run.onRequest?.();
    run.pendingCount++;
    return new Promise((resolve, reject) => {
      const settle = (step: () => void, answer?: PlainAnswer) => {
        run.errorMessage ??= refusalOf(answer);
        this.runStep(run, step);
        run.pendingCount--;
      };
      send().then(
        answer => settle(() => resolve(answer), answer),
        failure => settle(() => reject(failure), failure.response),
      );
    });
  }

  /** Adds the load of a data source to the current run. */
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

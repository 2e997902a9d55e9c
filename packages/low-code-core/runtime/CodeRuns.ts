import { type PlainAnswer, refusalOf } from './answers';

type TrackedRun = {
  pendingCount: number;
  onRequest?: () => void;
  errorMessage?: string;
  end: (errorMessage?: string) => void;
};

/** Follows what page code sets off: its requests, and those that come of their answers. */
export class CodeRuns {
  /** To which the requests belong that page code makes now. */
  private current?: TrackedRun;

  /**
   * Ends when all is answered that page code asks for in the step and after it, each time with a call of `onAsk`. Gives why
   * a service has refused, if one has.
   */
  waitForRequests(step: () => void, onRequest?: () => void) {
    return new Promise<string | undefined>(end => this.runStep({ pendingCount: 0, onRequest, end }, step));
  }

  /** Page code goes on by itself after a step, and has come to a stop when the app takes its turn again. */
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

  /** Counts the request for the run that it is made in. */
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

  /** Counts also what the run has a data source send. */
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

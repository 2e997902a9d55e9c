import { type PlainAnswer, refusalOf } from './answers';

type Run = { underWay: number; onAsk?: () => void; refusal?: string; end: (refusal?: string) => void };

/** Follows what page code sets off: its requests, and those that come of their answers. */
export class CodeRuns {
  /** To which the requests belong that page code makes now. */
  private current?: Run;

  /**
   * Ends when all is answered that page code asks for in the step and after it, each time with a call of `onAsk`. Gives why
   * a service has refused, if one has.
   */
  untilAnswered(step: () => void, onAsk?: () => void) {
    return new Promise<string | undefined>(end => this.goOn({ underWay: 0, onAsk, end }, step));
  }

  /** Page code goes on by itself after a step, and has come to a stop when the app takes its turn again. */
  private goOn(run: Run, step: () => void) {
    run.underWay++;
    this.current = run;
    step();
    setTimeout(() => {
      if (this.current === run) this.current = undefined;
      run.underWay--;
      if (!run.underWay) run.end(run.refusal);
    });
  }

  /** Counts the request for the run that it is made in. */
  ask(send: () => Promise<PlainAnswer>): Promise<PlainAnswer> {
    const run = this.current;
    if (!run) return send();
    run.onAsk?.();
    run.underWay++;
    return new Promise((resolve, reject) => {
      const settle = (step: () => void, answer?: PlainAnswer) => {
        run.refusal ??= refusalOf(answer);
        this.goOn(run, step);
        run.underWay--;
      };
      send().then(
        answer => settle(() => resolve(answer), answer),
        failure => settle(() => reject(failure), failure.response),
      );
    });
  }

  /** Counts also what the run has a data source send. */
  follow(answer: Promise<unknown>) {
    const run = this.current;
    if (!run) return;
    run.onAsk?.();
    run.underWay++;
    const settle = () => {
      this.goOn(run, () => {});
      run.underWay--;
    };
    answer.then(settle, settle);
  }
}

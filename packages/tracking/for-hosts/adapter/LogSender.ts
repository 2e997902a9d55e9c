import type { TrackEvent } from '../../events';

export type LogTarget = { serverURL: string; headers: Record<string, string> };

/** Uploads each event once, whatever becomes of it. */
export class LogSender {
  private target: LogTarget | undefined;

  init(target: LogTarget) {
    this.target = target;
  }

  send(event: TrackEvent) {
    if (!this.target) return;
    const { serverURL, headers } = this.target;
    fetch(serverURL, { method: 'POST', headers, body: JSON.stringify(event) }).catch(() => {});
  }
}

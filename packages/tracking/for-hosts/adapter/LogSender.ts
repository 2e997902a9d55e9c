import type { TrackEvent } from '../../events';

export type LogTarget = { serverURL: string; headers: Record<string, string> };

/** Uploads events to the log service. Failed uploads aren't repeated. */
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

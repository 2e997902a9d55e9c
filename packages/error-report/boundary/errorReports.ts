import { toError } from '@pelloq/hooks';

export type ReportOptions = {
  /** Address of the project that collects the reports: https://KEY@HOST/PROJECT */
  dsn?: string;
  /** Reports, but never covers the app. */
  debug?: boolean;
  release?: string;
  dist?: string;
  environment?: string;
  /** Messages of errors that aren't worth a report. */
  ignoreErrors?: string[];
};

let options: ReportOptions = {};

export function startReports(given: ReportOptions) {
  options = { ...given };
}

/** Anything can be thrown, and the code of a page throws records that throw in their turn when they are read. */
function readError(failure: unknown) {
  try {
    const { name, message, stack } = toError(failure);
    return { name: String(name), text: String(message || 'No error message'), stack: stack && String(stack) };
  } catch {
    return { name: 'Error', text: 'Unreadable error' };
  }
}

/** Sends a report; `extra` adds named fields to it. Never fails: boundaries call it, and would fail with it. */
export function reportError(failure: unknown, extra: Record<string, unknown> = {}) {
  const { name, text, stack } = readError(failure);
  const address = storeAddress(options.dsn);
  if (!address || options.ignoreErrors?.includes(text)) return;

  const { release, dist, environment } = options;
  const report = {
    event_id: randomId(),
    timestamp: Date.now() / 1000,
    platform: 'javascript',
    level: 'error',
    release,
    dist,
    environment,
    exception: { values: [{ type: name, value: text }] },
    extra: { stack, ...extra },
  };
  fetch(address, { method: 'POST', body: JSON.stringify(report) }).catch(() => {});
}

function storeAddress(dsn = '') {
  const [, protocol, key, host, project] = dsn.match(/^(https?:)\/\/([^@:/]+)[^@]*@(.+)\/([^/]+)$/) ?? [];
  return project && `${protocol}//${host}/api/${project}/store/?sentry_version=7&sentry_key=${key}`;
}

const randomId = () => Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');

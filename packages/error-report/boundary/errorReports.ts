import { toError } from '@pelloq/hooks';

export type ErrorReportOptions = {
  /** URL of the error tracking project that receives the reports: https://KEY@HOST/PROJECT */
  dsn?: string;
  /** Reports errors without covering the app with the error page. */
  debug?: boolean;
  release?: string;
  dist?: string;
  environment?: string;
  /** Messages of errors that aren't reported. */
  ignoreErrors?: string[];
};

let options: ErrorReportOptions = {};

export function configureErrorReports(newOptions: ErrorReportOptions) {
  options = { ...newOptions };
}

/** Reads an error's properties. Any value can be thrown, including objects whose getters throw. */
function readError(thrown: unknown) {
  try {
    const { name, message, stack } = toError(thrown);
    return { name: String(name), message: String(message || 'No error message'), stack: stack && String(stack) };
  } catch {
    return { name: 'Error', message: 'Unreadable error' };
  }
}

/** Sends an error report, with `extra` as additional data. Never throws, since it is called by error boundaries. */
export function reportError(thrown: unknown, extra: Record<string, unknown> = {}) {
  const { name, message, stack } = readError(thrown);
  const url = getReportUrl(options.dsn);
  if (!url || options.ignoreErrors?.includes(message)) return;

  const { release, dist, environment } = options;
  const report = {
    event_id: randomId(),
    timestamp: Date.now() / 1000,
    platform: 'javascript',
    level: 'error',
    release,
    dist,
    environment,
    exception: { values: [{ type: name, value: message }] },
    extra: { stack, ...extra },
  };
  fetch(url, { method: 'POST', body: JSON.stringify(report) }).catch(() => {});
}

function getReportUrl(dsn = '') {
  const [, protocol, key, host, project] = dsn.match(/^(https?:)\/\/([^@:/]+)[^@]*@(.+)\/([^/]+)$/) ?? [];
  return project && `${protocol}//${host}/api/${project}/store/?sentry_version=7&sentry_key=${key}`;
}

const randomId = () => Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');

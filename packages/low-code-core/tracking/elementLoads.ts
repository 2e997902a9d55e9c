import { MossletBury } from './MossletBury';

const reportDelay = 1000;

const loads = new Map<string, number>();
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Counts a loaded element for usage tracking. Pages load hundreds at a time, so they are reported together, as one
 * total per component.
 */
export function trackElementUsage(component: string) {
  loads.set(component, (loads.get(component) ?? 0) + 1);
  clearTimeout(timer);
  timer = setTimeout(report, reportDelay);
}

function report() {
  const bury = new MossletBury('prd');
  for (const [component, count] of loads) bury.elementLoad(component, count);
  loads.clear();
}

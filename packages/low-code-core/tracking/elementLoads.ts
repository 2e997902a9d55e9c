import { MossletBury } from './MossletBury';

const reportDelay = 1000;

const loads = new Map<string, number>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Counts loaded elements. Pages load hundreds at a time, so only the total per component is reported afterwards. */
export function countElementLoad(component: string) {
  loads.set(component, (loads.get(component) ?? 0) + 1);
  clearTimeout(timer);
  timer = setTimeout(report, reportDelay);
}

function report() {
  const bury = new MossletBury('prd');
  for (const [component, count] of loads) bury.elementLoad(component, count);
  loads.clear();
}

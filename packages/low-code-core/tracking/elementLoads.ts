import { MossletBury } from './MossletBury';

const reportDelay = 1000;

const loads = new Map<string, number>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** A page loads its elements by the hundred, level after level: those of one kind are reported in one record. */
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

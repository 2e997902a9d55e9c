import { UIManager } from 'react-native';

type Measurer = { measure: (element: Element, onMeasured: (...frame: number[]) => void) => void };

/**
 * A browser gives a size of 0 to whatever is on a covered screen, on which pagers drop their pages and lists their
 * rows. A phone keeps the last size.
 */
const measurer = UIManager as unknown as Measurer;
const { measure } = measurer;
measurer.measure = (element, onMeasured) =>
  measure(element, (...frame) => {
    if (element.checkVisibility?.() !== false) onMeasured(...frame);
  });

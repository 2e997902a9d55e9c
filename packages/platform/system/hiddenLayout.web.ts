import { UIManager } from 'react-native';

type Measurer = { measure: (element: Element, onMeasured: (...frame: number[]) => void) => void };

/**
 * Ignores measurements of hidden elements. In a browser they have a size of 0, which would make pagers and lists on
 * covered screens drop their content. On a phone the last size is kept.
 */
const measurer = UIManager as unknown as Measurer;
const { measure } = measurer;
measurer.measure = (element, onMeasured) =>
  measure(element, (...frame) => {
    if (element.checkVisibility?.() !== false) onMeasured(...frame);
  });

/*
 * Writes a React Native style onto an element as inline CSS, translating names and values one
 * entry at a time. General entries go first, because a CSS shorthand set later would wipe out the
 * single sides set before it.
 */
import type { Style } from '../views';

const cssNames: Record<string, string> = {
  marginVertical: 'marginBlock',
  marginHorizontal: 'marginInline',
  paddingVertical: 'paddingBlock',
  paddingHorizontal: 'paddingInline',
  start: 'left',
  end: 'right',
  experimental_backgroundImage: 'backgroundImage',
};
/**
 * `lineHeight` is not in this list, because a bare number there would mean a multiple of the font
 * size in CSS.
 */
const unitless = /^(flex(Grow|Shrink)?|opacity|zIndex|fontWeight|aspectRatio|scale[XY]?)$/;

/** Styles for a single side override general ones, regardless of their order. */
function getPriority(name: string) {
  if (/^(flex|gap|inset|margin|padding|border(Width|Color|Radius))$/.test(name)) return 0;
  return /Vertical|Horizontal/.test(name) ? 1 : 2;
}

/** Applies a React Native style to an HTML element. */
export function applyBrowserStyle(element: HTMLElement, style: Style) {
  for (const name of Object.keys(style).sort((a, b) => getPriority(a) - getPriority(b))) {
    Object.assign(element.style, { [cssNames[name] ?? name]: toCss(name, style[name]) });
  }
}

function toCss(name: string, value: unknown): string {
  if (name === 'transform' && Array.isArray(value)) {
    // Each step passes through `toCss` again to get its unit: `[{ translateX: 5 }, { scale: 2 }]`
    // becomes `translateX(5px) scale(2)`.
    const steps: [string, unknown][] = value.flatMap(Object.entries);
    return steps.map(([step, by]) => `${step}(${toCss(step, by)})`).join(' ');
  }
  return typeof value === 'number' && !unitless.test(name) ? `${value}px` : String(value ?? '');
}

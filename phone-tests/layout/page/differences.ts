/*
 * Compares two layouts of the same view tree and picks out the views that cause a mismatch. Widths
 * are checked from the top down, and positions and heights only where no width differs further
 * down. Each finding gets a text, a severity and the styles involved. The view passed in is not
 * compared itself, only what it holds.
 */
import type { Box } from '../computeLayout';
import type { Style } from '../views';

export type Compared = { type: string; style: Style; text: string; phone: Box; browser: Box; views: Compared[] };
export type Difference = Pick<Compared, 'text' | 'phone' | 'browser'> & { severity: number; styles: string };

const differs = ({ phone, browser }: Compared, ...sides: (keyof Box)[]) =>
  sides.some(side => Math.abs(phone[side] - browser[side]) > 4);
const isNarrower = ({ phone, browser }: Compared) => phone.width < browser.width - 4;
const isSeen = ({ type, style }: Compared) =>
  type !== 'View' || /background|border\w*Width|overflow/.test(Object.keys(style).join());

/**
 * Finds views whose size or position differs between a phone and a browser. Reports only the causes. A wrong width also
 * affects the view's children, and a wrong height its parents.
 */
export function findDifferences(parent: Compared): Difference[] {
  const { views } = parent;
  const others = views.filter(view => differs(view, 'width'));
  // Once a view is narrower on the phone, wider siblings are left out: 100 against 120 hides 130
  // against 110.
  const causes = others.some(isNarrower) ? others.filter(isNarrower) : others;
  const found = [
    ...causes.map(view => describeDifference(view, parent)),
    ...views.filter(view => !others.includes(view)).flatMap(findDifferences),
  ];
  if (found.length > 0) return found;
  // Only the first such view is reported. The height of a plain `View` without a background,
  // border width or overflow is ignored.
  const odd = views.find(view => differs(view, 'x', 'y') || (isSeen(view) && differs(view, 'height')));
  return odd ? [describeDifference(odd, parent)] : [];
}

const findTexts = (view: Compared): Compared[] => (/^Text/.test(view.type) ? [view] : view.views.flatMap(findTexts));

function describeDifference(view: Compared, holder: Compared): Difference {
  const texts = findTexts(view).filter(text => differs(text, 'width', 'height'));
  // A text is lost when the phone makes it narrower than its own font size: at size 16, a width of
  // 10 against 60 in the browser gives severity 0.
  const lost = texts.find(text => isNarrower(text) && text.phone.width < Number(text.style.fontSize ?? 14));
  const { text, phone, browser } = lost ?? texts[0] ?? view;
  const harm = lost ? 0 : texts.length > 0 ? 1 : 2;
  return {
    ...{ severity: harm, phone, browser, text: text.slice(0, 30) },
    styles: `${JSON.stringify(view.style)} in ${JSON.stringify(holder.style)}`,
  };
}

import type { Phone } from './phones';

/** A native view as the tests' renderer tells of it. */
export type Drawn = { type: string; props: Record<string, unknown>; children: (Drawn | string)[] | null };

export type Style = Record<string, unknown>;

/** A view with all that decides about its place. Texts and pictures hold no further ones. */
export type View = { drawn: Drawn; style: Style; views: View[] };

/** Makes one style of those that a view has been given. */
export const flatten = (style: unknown): Style => Object.assign({}, ...[style].flat(Infinity).filter(Boolean));

export const textOf = ({ children }: Drawn): string =>
  (children ?? []).map(child => (typeof child === 'string' ? child : textOf(child))).join('');

const isHidden = ({ type, props }: Drawn) =>
  (type === 'RNSScreen' && (props['aria-hidden'] === true || props.activityState === 0)) ||
  (type === 'RNSScreenStackHeaderConfig' && props.hidden === true) ||
  /RefreshControl/.test(type);

export const isLeaf = ({ type }: Drawn) => /^(Text|Image$|RNSVG)/.test(type);

/** The views that a phone makes of what is drawn, with what React Native's own views and the systems add in silence. */
export function toView(drawn: Drawn, phone: Phone): View {
  const { type, props } = drawn;
  const style = flatten(props.style);
  const view = (own: Style, children = shownIn(drawn)) => ({
    drawn,
    style: own,
    views: children.map(child => toView(child, phone)),
  });
  if (type.startsWith('RNSVG')) {
    // It shrinks in no browser either.
    return view({ width: props.bbWidth, height: props.bbHeight, ...style, flex: undefined }, []);
  }
  if (isLeaf(drawn)) return view(style, []);
  switch (type) {
    case 'RCTScrollView':
      return toScrollView(drawn, phone);
    case 'RNCViewPager':
      return view(
        style,
        shownIn(drawn)
          .slice(Number(props.initialPage ?? 0))
          .slice(0, 1),
      );
    case 'RNSScreen':
      // The bar above a screen is its last child.
      return view(style, shownIn(drawn).reverse());
    case 'RNSScreenStackHeaderConfig':
      return toHeader(drawn, phone);
    case 'RNSScreenStackHeaderSubview':
      return view(props.type === 'center' ? { ...style, ...centre, top: phone.top } : style);
    default:
      return view(style);
  }
}

const shownIn = ({ children }: Drawn) =>
  (children ?? []).filter((child): child is Drawn => typeof child !== 'string' && !isHidden(child) && !isWindow(child));

export const isWindow = ({ type }: Drawn) => type === 'Modal';

function toScrollView(drawn: Drawn, phone: Phone): View {
  const { horizontal, style, contentContainerStyle } = drawn.props;
  const flexDirection = horizontal ? 'row' : 'column';
  const views = shownIn(drawn).map(child => toView(child, phone));
  const content = views.find(view => view.drawn.type === 'View');
  if (content) content.style = { flexDirection, ...flatten(contentContainerStyle) };
  return { drawn, views, style: { flexGrow: 1, flexShrink: 1, flexDirection, ...flatten(style), overflow: 'scroll' } };
}

const centre = {
  ...{ position: 'absolute', bottom: 0, left: 56, right: 56 },
  ...{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
};

function toHeader(drawn: Drawn, phone: Phone): View {
  const { backgroundColor, title } = drawn.props;
  const parts = shownIn(drawn);
  // An iPhone writes a plain title itself.
  if (title && !parts.some(({ props }) => props.type === 'center')) {
    const text = { type: 'Text', props: { style: { fontSize: 17, fontWeight: 'bold' } }, children: [String(title)] };
    parts.push({ type: 'RNSScreenStackHeaderSubview', props: { type: 'center' }, children: [text] });
  }
  const height = phone.top + phone.header;
  const style = { ...flatten(drawn.props.style), position: 'relative', height, paddingTop: phone.top, backgroundColor };
  return { drawn, style, views: parts.map(part => toView(part, phone)) };
}

import type { Phone } from './phones';

/** A native view in the output of the test renderer. */
export type RenderedNode = { type: string; props: Record<string, unknown>; children: (RenderedNode | string)[] | null };

export type Style = Record<string, unknown>;

/** A view with the style that determines its layout. Texts and images have no children. */
export type LayoutView = { rendered: RenderedNode; style: Style; views: LayoutView[] };

/** Merges nested style arrays into one object. */
export const flattenStyle = (style: unknown): Style => Object.assign({}, ...[style].flat(Infinity).filter(Boolean));

export const getText = ({ children }: RenderedNode): string =>
  (children ?? []).map(child => (typeof child === 'string' ? child : getText(child))).join('');

const isHidden = ({ type, props }: RenderedNode) =>
  (type === 'RNSScreen' && (props['aria-hidden'] === true || props.activityState === 0)) ||
  (type === 'RNSScreenStackHeaderConfig' && props.hidden === true) ||
  /RefreshControl/.test(type);

export const isLeaf = ({ type }: RenderedNode) => /^(Text|Image$|RNSVG)/.test(type);

/**
 * Converts a rendered view to the views that a phone creates for it. Adds the styles that React Native and the
 * operating system apply by themselves.
 */
export function toLayoutView(rendered: RenderedNode, phone: Phone): LayoutView {
  const { type, props } = rendered;
  const style = flattenStyle(props.style);
  const view = (own: Style, children = getVisibleChildren(rendered)) => ({
    rendered,
    style: own,
    views: children.map(child => toLayoutView(child, phone)),
  });
  if (type.startsWith('RNSVG')) {
    // SVGs don't shrink in browsers either.
    return view({ width: props.bbWidth, height: props.bbHeight, ...style, flex: undefined }, []);
  }
  if (isLeaf(rendered)) return view(style, []);
  switch (type) {
    case 'RCTScrollView':
      return toScrollView(rendered, phone);
    case 'RNCViewPager':
      return view(
        style,
        getVisibleChildren(rendered)
          .slice(Number(props.initialPage ?? 0))
          .slice(0, 1),
      );
    case 'RNSScreen':
      // The header is the last child of a screen, but is displayed above the content.
      return view(style, getVisibleChildren(rendered).reverse());
    case 'RNSScreenStackHeaderConfig':
      return toHeader(rendered, phone);
    case 'RNSScreenStackHeaderSubview':
      return view(props.type === 'center' ? { ...style, ...centre, top: phone.top } : style);
    default:
      return view(style);
  }
}

const getVisibleChildren = ({ children }: RenderedNode) =>
  (children ?? []).filter(
    (child): child is RenderedNode => typeof child !== 'string' && !isHidden(child) && !isModal(child),
  );

export const isModal = ({ type }: RenderedNode) => type === 'Modal';

function toScrollView(rendered: RenderedNode, phone: Phone): LayoutView {
  const { horizontal, style, contentContainerStyle } = rendered.props;
  const flexDirection = horizontal ? 'row' : 'column';
  const views = getVisibleChildren(rendered).map(child => toLayoutView(child, phone));
  const content = views.find(view => view.rendered.type === 'View');
  if (content) content.style = { flexDirection, ...flattenStyle(contentContainerStyle) };
  return {
    rendered,
    views,
    style: { flexGrow: 1, flexShrink: 1, flexDirection, ...flattenStyle(style), overflow: 'scroll' },
  };
}

const centre = {
  ...{ position: 'absolute', bottom: 0, left: 56, right: 56 },
  ...{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
};

function toHeader(rendered: RenderedNode, phone: Phone): LayoutView {
  const { backgroundColor, title } = rendered.props;
  const parts = getVisibleChildren(rendered);
  // iOS renders plain titles itself, so add a text for the title.
  if (title && !parts.some(({ props }) => props.type === 'center')) {
    const text = { type: 'Text', props: { style: { fontSize: 17, fontWeight: 'bold' } }, children: [String(title)] };
    parts.push({ type: 'RNSScreenStackHeaderSubview', props: { type: 'center' }, children: [text] });
  }
  const height = phone.top + phone.header;
  const style = {
    ...flattenStyle(rendered.props.style),
    position: 'relative',
    height,
    paddingTop: phone.top,
    backgroundColor,
  };
  return { rendered, style, views: parts.map(part => toLayoutView(part, phone)) };
}

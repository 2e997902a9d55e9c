import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SlidingScreensProps } from './slidingScreensProps';

type LeftScreen = { element: HTMLElement; scrolled: [element: Element, top: number][] };

/**
 * Slides screens in and out from the side, as a phone does. In a browser the stack itself would show and remove them at
 * once. Disabled when the system asks for reduced motion.
 */
export class SlidingScreens extends Component<SlidingScreensProps> {
  private frame = createRef<View>();

  private get element() {
    return this.frame.current as unknown as HTMLElement;
  }

  /** Returns the element of the visible screen including its header. */
  private getVisibleElement({ screens }: SlidingScreensProps) {
    let element = document.getElementById(screens.at(-1) ?? '');
    while (element && element.parentElement?.parentElement !== this.element) element = element.parentElement;
    return element;
  }

  getSnapshotBeforeUpdate(before: SlidingScreensProps): LeftScreen | null {
    const left = before.screens.at(-1);
    if (left === this.props.screens.at(-1) || !allowsMotion()) return null;
    const element = this.getVisibleElement(before);
    if (!element) return null;
    // An element loses its scroll position when it is removed from the page, so remember it.
    const isRemoved = !this.props.screens.includes(left ?? '');
    const inside = isRemoved ? [...element.querySelectorAll('*')] : [];
    return { element, scrolled: inside.filter(part => part.scrollTop > 0).map(part => [part, part.scrollTop]) };
  }

  componentDidUpdate(before: SlidingScreensProps, _: unknown, left: LeftScreen | null) {
    const shown = this.getVisibleElement(this.props);
    if (!left || !shown) return;
    const isForward = !before.screens.includes(this.props.screens.at(-1) ?? '');
    const isRemoved = !left.element.isConnected;
    if (isRemoved) this.reattach(left, isForward ? 'below' : 'above');
    else left.element.animate({ display: ['flex', 'flex'] }, timing);

    const slide = isForward
      ? shown.animate({ transform: [aside, 'none'] }, timing)
      : left.element.animate({ transform: ['none', aside] }, timing);
    if (isRemoved) slide.onfinish = () => left.element.remove();
  }

  /** Puts the removed screen back for its exit animation. React has unmounted it, so it is inert. */
  private reattach({ element, scrolled }: LeftScreen, place: 'below' | 'above') {
    // Removes iframes, because they would load their pages again when they are put back.
    for (const page of element.querySelectorAll('iframe')) page.remove();
    element.inert = true;
    if (place === 'below') this.element.prepend(element);
    else this.element.append(element);
    for (const [part, top] of scrolled) part.scrollTop = top;
  }

  render() {
    return (
      <View ref={this.frame} style={styles.frame}>
        {this.props.children}
      </View>
    );
  }
}

const allowsMotion = () => window.matchMedia?.('(prefers-reduced-motion: no-preference)').matches ?? false;

const aside = 'translateX(100%)';
const timing = { duration: 240, easing: 'cubic-bezier(0.2, 0.7, 0.2, 1)' };

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
});

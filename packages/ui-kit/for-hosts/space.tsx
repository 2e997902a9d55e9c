/*
 * Lays out children along one axis, with optional dividers. Short names for alignment are
 * translated through the two exported maps, and the container is pressable if a press handler is
 * given.
 */
import { Children, type ComponentType, Fragment, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '../touchable';

export const flexAlign = { start: 'flex-start', end: 'flex-end', center: 'center', baseline: 'baseline' } as const;

/**
 * `stretch` maps to undefined, which leaves `justifyContent` at its default. `as const` keeps the
 * literal types that `ViewStyle` requires.
 */
export const flexJustify = {
  start: 'flex-start',
  end: 'flex-end',
  center: 'center',
  between: 'space-between',
  around: 'space-around',
  evenly: 'space-evenly',
  stretch: undefined,
} as const;

type ContainerProps = Omit<TouchableProps, 'children' | 'style'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export type SpaceProps = ContainerProps & {
  direction?: 'horizontal' | 'vertical';
  gap?: number;
  wrap?: boolean;
  align?: keyof typeof flexAlign;
  justify?: keyof typeof flexJustify;
  /** Element rendered between two items. */
  divider?: ReactNode;
};

/** Arranges its children in a row or column with a fixed gap. */
export function Space({
  direction = 'horizontal',
  gap = 8,
  wrap = false,
  align,
  justify,
  divider,
  style,
  children,
  ...container
}: SpaceProps) {
  // A pressable without an action would still receive focus from the keyboard and screen readers.
  const Container = (container.onPress || container.onLongPress ? Touchable : View) as ComponentType<ContainerProps>;
  // Drops null, undefined and booleans, so a conditional child that is absent gets neither a gap
  // nor a divider.
  const items = Children.toArray(children);
  // Applied to every item except the first. Three items with a gap of 8 therefore take up 16
  // extra.
  const gapStyle = direction === 'horizontal' ? { marginLeft: gap } : { marginTop: gap };
  const layout: ViewStyle = {
    flexDirection: direction === 'horizontal' ? 'row' : 'column',
    flexWrap: wrap ? 'wrap' : 'nowrap',
    alignItems: align && flexAlign[align],
    justifyContent: justify && flexJustify[justify],
  };

  // `layout` comes after `style`, so the caller's style can't change the direction or wrapping.
  return (
    <Container {...container} style={[style, layout]}>
      {items.map((item, index) => (
        <Fragment key={index}>
          <View style={index > 0 && gapStyle}>{item}</View>
          {divider && index < items.length - 1 ? <View>{divider}</View> : null}
        </Fragment>
      ))}
    </Container>
  );
}

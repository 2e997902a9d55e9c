import { Children, cloneElement, isValidElement, memo, type ReactElement, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '../text';
import { useComponentColors } from '../theme';
import { StepsDotIcon, StepsNumberIcon } from './icons';
import { HorizontalSteps, VerticalSteps } from './layouts';
import type { StepsDirection, StepsStatus, StepsStepProps } from './StepsStep';

export type StepsProps = {
  dir?: StepsDirection;
  /** Index of the current step. Earlier steps are shown as finished, later ones as waiting. */
  current?: number;
  /** Status of the current step. */
  status?: StepsStatus;
  /** Shows dots instead of numbers. Pass a function to render custom icons. */
  progressDot?: boolean | ((stage: { index: number }) => ReactNode);
  /** Whether the lines between the icons are dashed. */
  dotLine?: boolean;
  primaryColor?: string;
  inactiveColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Steps, usually `StepsStep` elements. */
  children?: ReactNode;
};

/** Progress of a process, as steps that are connected by lines. */
export const Steps = memo(StepsView);

export function StepsView({
  dir = 'horizontal',
  current = 0,
  status = 'process',
  progressDot = false,
  dotLine = false,
  style,
  children,
  ...ownColors
}: StepsProps) {
  const colors = useComponentColors('Steps', ownColors);
  if (typeof children === 'string') return <Text>{children}</Text>;

  const stages = Children.toArray(children).map((child, index) => {
    const stageStatus = index === current ? status : index < current ? 'finish' : 'wait';
    const icon = { status: stageStatus, primaryColor: colors.primaryColor };
    const builtInIcon = progressDot ? <StepsDotIcon {...icon} /> : <StepsNumberIcon {...icon} number={index + 1} />;
    const defaultIcon = typeof progressDot === 'function' ? progressDot({ index }) : builtInIcon;
    if (!isValidElement<StepsStepProps>(child)) return { content: child, icon: defaultIcon };

    const shared = { status: stageStatus, dir, primaryColor: child.props.primaryColor || colors.primaryColor };
    const ownIcon = child.props.icon;
    return {
      content: cloneElement(child, shared),
      icon: isValidElement(ownIcon) ? cloneElement(ownIcon as ReactElement<StepsStepProps>, shared) : defaultIcon,
    };
  });

  const Layout = dir === 'horizontal' ? HorizontalSteps : VerticalSteps;
  return <Layout stages={stages} current={current} isDashed={dotLine} colors={colors} style={style} />;
}

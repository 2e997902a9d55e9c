export { StepsDotIcon, type StepsDotIconProps, StepsNumberIcon, type StepsNumberIconProps } from './icons';
export { _Steps, Steps, type StepsProps } from './Steps';
export { type StepsDirection, type StepsStatus, StepsStep, type StepsStepProps } from './StepsStep';

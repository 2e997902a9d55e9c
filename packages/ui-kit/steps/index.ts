export { StepsDotIcon, type StepsDotIconProps, StepsNumberIcon, type StepsNumberIconProps } from './icons';
export { Steps, type StepsProps, StepsView as _Steps } from './Steps';
export { type StepsDirection, type StepsStatus, StepsStep, type StepsStepProps } from './StepsStep';

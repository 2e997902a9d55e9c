export { RemainingTimeText } from './RemainingTimeText';
export { type CountdownTime, useCountdown, useIsBeforeDeadline } from './useCountdown';

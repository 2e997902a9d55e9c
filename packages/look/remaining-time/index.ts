export { RemainingTimeText } from './RemainingTimeText';
export { type CountdownTime, useCountdown, useIsAhead } from './useCountdown';

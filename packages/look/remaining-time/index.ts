export { RemainingTimeText } from './RemainingTimeText';
export { type CountdownTime, useCountdown } from './useCountdown';

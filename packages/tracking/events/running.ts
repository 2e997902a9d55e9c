import type { TrackingCore } from '../core';

/** The core that delivers events, apart from what starts it: building an event loads none of the delivery. */
export const running: { core?: TrackingCore } = {};

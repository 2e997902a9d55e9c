import type { RefObject } from 'react';

export function useKeyboardLayer(_frame: RefObject<unknown>, _enabled?: boolean) {}

import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

export function useMouseDrag(_scroller: RefObject<ScrollView | null>) {}

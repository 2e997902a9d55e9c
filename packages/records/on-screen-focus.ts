import { useStableCallback } from '@pelloq/hooks';
import { useFocusEffect } from '@react-navigation/native';

/** Calls `run` each time the user opens the screen or comes back to it. */
export const useOnScreenFocus = (run: () => unknown) => useFocusEffect(useStableCallback(() => void run()));

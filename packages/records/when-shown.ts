import { useStable } from '@pelloq/hooks';
import { useFocusEffect } from '@react-navigation/native';

/** Calls `run` each time the user opens the screen or comes back to it. */
export const useWhenShown = (run: () => unknown) => useFocusEffect(useStable(() => void run()));

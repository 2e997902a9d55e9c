import { useStable } from '@pelloq/hooks';
import { useFocusEffect } from '@react-navigation/native';

/** Runs each time the user comes to the calling screen, the first time too. */
export const useWhenShown = (run: () => unknown) => useFocusEffect(useStable(() => void run()));

import { useApplicationContext } from '@pelloq/application';
import { Loading, type LoadingProps, useLongWait } from '@pelloq/ui-kit/loading';

/** The kit's waiting box in the app's own colour. */
export function PrimaryLoading(props: Omit<LoadingProps, 'color'>) {
  const { primaryColor } = useApplicationContext();
  return useLongWait() && <Loading {...props} color={primaryColor} />;
}

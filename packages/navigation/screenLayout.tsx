import { ScreenBoundary } from '@pelloq/error-report/screen-boundary';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { ScreenContext } from '@pelloq/ui-kit/overlay-host';
import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { WaysOut } from './WaysOut';

type ScreenLayoutProps = { route: { key: string }; children: ReactElement };

/**
 * For a navigator's screens: an error in one of them leaves the others, and the way to them, in use, and their windows
 * stay with them.
 */
export const screenLayout = ({ route, children }: ScreenLayoutProps) => (
  <ScreenContext value={route.key}>
    <ScreenBoundary renderError={retry => <ScreenError onRetry={retry} />}>{children}</ScreenBoundary>
  </ScreenContext>
);

function ScreenError({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();

  return (
    <EmptyView
      status="error"
      title="界面出错啦，请退出重新进入"
      button={<WaysOut navigation={navigation} onRetry={onRetry} />}
    />
  );
}

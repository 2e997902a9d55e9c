import { ScreenBoundary } from '@pelloq/error-report/screen-boundary';
import { InSight } from '@pelloq/hooks';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { type BackInterceptorProps, WaitingArea } from '@pelloq/ui-kit/loading';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactElement, use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { HEADER_HEIGHT } from './header';
import { useStepBack } from './step-back';
import { WaysOut } from './WaysOut';

type ScreenLayoutProps = { options: { headerShown?: boolean }; children: ReactElement };

/**
 * Wraps a screen of a navigator. Catches render errors, so that the other screens stay usable, and blocks presses while
 * the user is waiting for a response.
 */
export const screenLayout = ({ options, children }: ScreenLayoutProps) => (
  <Screen hasOwnHeader={options.headerShown === false}>
    <ScreenBoundary renderError={retry => <ScreenError onRetry={retry} />}>{children}</ScreenBoundary>
  </Screen>
);

function Screen({ hasOwnHeader, children }: { hasOwnHeader: boolean; children: ReactElement }) {
  const inset = use(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <WaitingArea top={hasOwnHeader ? inset + HEADER_HEIGHT : 0} BackInterceptor={BackInterceptor}>
      <InSight when={useIsFocused()}>{children}</InSight>
    </WaitingArea>
  );
}

function BackInterceptor({ hideSpinner }: BackInterceptorProps) {
  useStepBack(true, hideSpinner);
  return null;
}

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

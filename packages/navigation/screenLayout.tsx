/*
 * Builds the layers around a navigator's screen: `Screen` supplies loading and visibility, and an
 * error boundary inside it swaps failed content for `ScreenError`. As the boundary is the inner
 * layer, the loading and visibility providers stay mounted when the content fails.
 */
import { ScreenErrorBoundary } from '@pelloq/error-report/screen-error-boundary';
import { VisibilityProvider } from '@pelloq/hooks';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { type BackInterceptorProps, LoadingBoundary } from '@pelloq/ui-kit/loading';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactElement, use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ErrorScreenButtons } from './ErrorScreenButtons';
import { HEADER_HEIGHT } from './header';
import { useInterceptBack } from './intercept-back';

/**
 * Only an explicit `false` counts as a hidden stack header; `undefined` means that the stack shows
 * it.
 */
type ScreenLayoutProps = { options: { headerShown?: boolean }; children: ReactElement };

/**
 * Wraps a screen of a navigator. Catches render errors, so that the other screens stay usable, and blocks presses while
 * the user is waiting for a response.
 */
export const screenLayout = ({ options, children }: ScreenLayoutProps) => (
  <Screen hasOwnHeader={options.headerShown === false}>
    <ScreenErrorBoundary renderError={retry => <ScreenError onRetry={retry} />}>{children}</ScreenErrorBoundary>
  </Screen>
);

function Screen({ hasOwnHeader, children }: { hasOwnHeader: boolean; children: ReactElement }) {
  // Without a provider the inset counts as 0. With an inset of 24, a screen that draws its own
  // header passes 24 + `HEADER_HEIGHT`.
  const inset = use(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <LoadingBoundary top={hasOwnHeader ? inset + HEADER_HEIGHT : 0} BackInterceptor={BackInterceptor}>
      <VisibilityProvider when={useIsFocused()}>{children}</VisibilityProvider>
    </LoadingBoundary>
  );
}

/**
 * Has no switch of its own: back is intercepted for as long as this component is mounted.
 */
function BackInterceptor({ hideSpinner }: BackInterceptorProps) {
  useInterceptBack(true, hideSpinner);
  return null;
}

function ScreenError({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();

  return (
    <EmptyView
      status="error"
      title="界面出错啦，请退出重新进入"
      button={<ErrorScreenButtons navigation={navigation} onRetry={onRetry} />}
    />
  );
}

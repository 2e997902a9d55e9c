/*
 * Shows how a verification ended and reports a success to the caller. The outcome is derived from
 * the route parameters and, for a face check that succeeded on the phone, from polling the
 * service. It selects the content, the buttons and what going back does. A success is reported
 * through `authCallback`, while a failure offers two ways to try again.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { CommonStyles } from '@pelloq/look';
import type { AppScreenProps } from '@pelloq/navigation';
import { ScreenHeader } from '@pelloq/navigation/screen-header';
import { getDeviceProfile } from '@pelloq/platform/device';
import { browseTrack } from '@pelloq/tracking/usage';
import { Glyph } from '@pelloq/ui-kit/icon';
import { QueryLoading } from '@pelloq/ui-kit/query';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthBottomButton } from '../look/AuthBottomButton';
import { authGlyphs } from '../look/authGlyphs';
import type { AuthenticationResultParams, AuthRoutes } from '../routes';
import { useBackInterception } from '../useBackInterception';
import { PollingAuthResult } from './faceCheckStatus';
import { usePollingAuthResult } from './usePollingAuthResult';

export function AuthenticationResultScreen({
  navigation,
  route,
}: AppScreenProps<AuthRoutes, 'AuthenticationResultScreen'>) {
  const { authType, skipSuccess = false, extraData, authCallback } = route.params;
  // Leaves out the outcome of this attempt, such as `orderNo` and `error`, so that it isn't passed
  // on to the next one.
  const retry = { authType, skipSuccess, extraData, authCallback };

  return (
    <AuthenticationResultView
      {...route.params}
      onLeave={() => navigation.goBack()}
      onRetryFace={() => navigation.navigate('AuthFaceScreen', retry)}
      onRestart={() => navigation.navigate('AuthenticationScreen', retry)}
    />
  );
}

type AuthenticationResultViewProps = AuthenticationResultParams & {
  onLeave: () => void;
  onRetryFace: () => void;
  onRestart: () => void;
};

/**
 * Indexed by `authType`, so a new type needs a title here.
 */
const buttonTitles = { realName: '返回', will: '下载证书' };

export function AuthenticationResultView({
  onLeave,
  onRetryFace,
  onRestart,
  ...params
}: AuthenticationResultViewProps) {
  // `error` comes from the phone. If the service rejects the check instead, polling yields only a
  // status, so the failure appears without a detail text.
  const { authType, authMethod, skipSuccess = false, error } = params;
  const outcome = useOutcome(params);
  const isSuccess = outcome === 'success';

  // Passes a fixed `true` as the success flag, so it must be called only after a success. The
  // callback expects a string, hence the empty one when there is no order number.
  const report = () => params.authCallback?.(authType, authMethod, true, params.orderNo ?? '', error);
  // After a success, going back completes the verification through the callback instead of just
  // closing the screen. While waiting or after a failure, it closes the screen without reporting.
  // The header and the back interception share this function so that both behave alike.
  const leave = isSuccess ? report : onLeave;
  useBackInterception(leave);

  const handleSuccess = useEffectEvent(() => {
    if (authType === 'realName') {
      browseTrack({
        eventKey: 'ev_indentify_success',
        eventName: '实名认证成功次数',
        properties: { verify_type: authMethod, appName: getDeviceProfile().appName },
      });
    }
    // The timer keeps running when the screen closes, so that the success is reported even if the user leaves before.
    if (skipSuccess) setTimeout(report, 1000);
  });
  // Depends only on `isSuccess`, so other renders don't track or schedule the success again. For
  // an accepted form it runs on the first display, for a face check once the service has confirmed
  // it.
  useEffect(() => {
    if (isSuccess) handleSuccess();
  }, [isSuccess]);

  return (
    <View style={CommonStyles.container}>
      <ScreenHeader title="认证结果" onBackPress={leave} />
      {outcome === 'waiting' ? (
        <QueryLoading loadingText="认证结果查询中..." />
      ) : (
        <View style={styles.outcome}>
          <Glyph
            path={isSuccess ? authGlyphs.will_success : authGlyphs.will_failed}
            size={90}
            color={isSuccess ? Palette.Theme.Success : Palette.Theme.Danger}
          />
          <Text style={styles.title}>{isSuccess ? '认证成功' : '认证失败'}</Text>
          {error?.message ? <Text style={styles.detail}>{error.message}</Text> : null}
        </View>
      )}
      {outcome === 'failure' && (
        <View style={styles.retries}>
          <AppButton text="重新刷脸" themeColor={Palette.Theme.Primary} onPress={onRetryFace} style={styles.retry} />
          <AppButton
            text="重新认证"
            plain
            themeColor={Palette.Theme.Primary}
            onPress={onRestart}
            style={styles.retry}
          />
        </View>
      )}
      {isSuccess && !skipSuccess && <AuthBottomButton title={buttonTitles[authType]} onPress={report} />}
    </View>
  );
}

/**
 * Returns the result to display. If a face check has succeeded on the phone, the result is "waiting" until the service
 * confirms it.
 */
function useOutcome({ authType, authMethod, success, orderNo = '' }: AuthenticationResultParams) {
  // Only a face check that succeeded on the phone needs confirmation. One that failed there is
  // shown as a failure at once, without polling.
  const isPending = authMethod === 'face' && success;
  const { pollingResult } = usePollingAuthResult(authType, orderNo, isPending);

  if (isPending && pollingResult === PollingAuthResult.unknown) return 'waiting';
  // An accepted phone form isn't polled, so its polling result stays `unknown` (0) and counts as a
  // success. A face check gets here with 1 for a success or -1 for a failure.
  return success && pollingResult !== PollingAuthResult.failed ? 'success' : 'failure';
}

const styles = StyleSheet.create({
  outcome: { flex: 1, alignItems: 'center', paddingTop: 106, paddingHorizontal: 38 },
  title: { marginTop: 32, fontSize: 20, fontWeight: 'bold', color: Palette.Text.Primary },
  detail: { marginTop: 10, fontSize: 16, lineHeight: 24, textAlign: 'center', color: Palette.Text.Normal },
  retries: { gap: 16, paddingHorizontal: 38, paddingBottom: 80 },
  retry: { height: 48 },
});

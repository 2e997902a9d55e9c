import { PrimaryColor } from '@pelloq/look/primary-color';
import { type AppScreenProps, createLazyComponent } from '@pelloq/navigation';
import { createFeatureStack, type RouteTable } from '@pelloq/navigation/feature-stack';
import { withRequiredParams } from '@pelloq/navigation/requiredParams';
import { Palette } from '@pelloq/ui-kit/palette';
import type { ComponentType } from 'react';
import type { AuthRoutes } from './routes';

const hidden = { headerShown: false };

/**
 * Wraps a verification screen in its own primary color, which also applies to shared components and dialogs.
 *
 * The required parameters (`requiredParams`) are checked here instead of in the route table. With the route table,
 * navigating to a screen would return to an open one with the same parameters, but each verification needs new screens.
 */
function screen<Name extends keyof AuthRoutes>(
  name: Name,
  requiredParams: (keyof NonNullable<AuthRoutes[Name]>)[] = [],
) {
  type Props = AppScreenProps<AuthRoutes, Name>;
  const Screen = createLazyComponent<Props>(async () => {
    const Content = (await import('./screens'))[name] as ComponentType<Props>;
    return props => (
      <PrimaryColor color={Palette.Theme.Primary}>
        <Content {...props} />
      </PrimaryColor>
    );
  });
  return withRequiredParams(Screen, requiredParams);
}

export const AuthRouter: RouteTable<AuthRoutes> = {
  AuthenticationScreen: {
    component: screen('AuthenticationScreen', ['authType']),
    options: { ...hidden, gestureEnabled: false },
  },
  AuthFaceScreen: {
    component: screen('AuthFaceScreen', ['authType']),
    options: { title: '人脸认证' },
  },
  WillPhoneScreen: {
    component: screen('WillPhoneScreen', ['authType']),
    options: { title: '意愿认证' },
  },
  RealNameFaceCardScreen: {
    component: screen('RealNameFaceCardScreen', ['authType']),
    options: { title: '实名认证服务' },
  },
  FacePrivacyScreen: {
    component: screen('FacePrivacyScreen'),
    options: { title: '人脸识别服务协议' },
  },
  AuthenticationResultScreen: {
    component: screen('AuthenticationResultScreen', ['authType', 'authMethod']),
    options: hidden,
  },
  RealNamePhoneScreen: {
    component: screen('RealNamePhoneScreen', ['authType']),
    options: { title: '实名认证' },
  },
  PhonePrivacyScreen: {
    component: screen('PhonePrivacyScreen'),
    options: { title: '实名认证服务协议' },
  },
};

/** Returns the verification screens. Each app that uses this package adds them to its own stack. */
export const { generateRouter: generateAuthRouter } = createFeatureStack(AuthRouter);

import { PrimaryColor } from '@pelloq/look/primary-color';
import { type AppScreenProps, lazyRoot } from '@pelloq/navigation';
import { createFeatureStack, type RouteTable } from '@pelloq/navigation/feature-stack';
import { withNeeded } from '@pelloq/navigation/neededParams';
import { Palette } from '@pelloq/ui-kit/palette';
import type { ComponentType } from 'react';
import type { AuthRoutes } from './routes';

const hidden = { headerShown: false };

/**
 * The verification's blue isn't the app's: the shared pieces and dialogs of its screens take it too. The table doesn't
 * tell them apart by what they need, for each verification has screens of its own.
 */
function screen<Name extends keyof AuthRoutes>(name: Name, needs: (keyof NonNullable<AuthRoutes[Name]>)[] = []) {
  type Props = AppScreenProps<AuthRoutes, Name>;
  const Screen = lazyRoot<Props>(async () => {
    const Content = (await import('./screens'))[name] as ComponentType<Props>;
    return props => (
      <PrimaryColor color={Palette.Theme.Primary}>
        <Content {...props} />
      </PrimaryColor>
    );
  });
  return withNeeded(Screen, needs);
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

/** The screens of the table for a host's stack. */
export const { generateRouter: generateAuthRouter } = createFeatureStack(AuthRouter);

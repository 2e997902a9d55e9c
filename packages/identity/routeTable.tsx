import { PrimaryColor } from '@pelloq/business/primary-color';
import { type AppScreenProps, lazyRoot } from '@pelloq/navigation';
import { createFeatureStack, type RouteTable } from '@pelloq/navigation/feature-stack';
import { Palette } from '@pelloq/ui-kit/palette';
import type { ComponentType } from 'react';
import type { AuthRoutes } from './routes';

const hidden = { headerShown: false };

/** The verification's blue isn't the app's: the shared pieces and dialogs of its screens take it too. */
function screen<Name extends keyof AuthRoutes>(name: Name) {
  type Props = AppScreenProps<AuthRoutes, Name>;
  return lazyRoot<Props>(async () => {
    const Screen = (await import('./screens'))[name] as ComponentType<Props>;
    return props => (
      <PrimaryColor color={Palette.Theme.Primary}>
        <Screen {...props} />
      </PrimaryColor>
    );
  });
}

export const AuthRouter: RouteTable<AuthRoutes> = {
  AuthenticationScreen: {
    component: screen('AuthenticationScreen'),
    needs: ['authType'],
    options: { ...hidden, gestureEnabled: false },
  },
  AuthFaceScreen: {
    component: screen('AuthFaceScreen'),
    needs: ['authType'],
    options: { title: '人脸认证' },
  },
  WillPhoneScreen: {
    component: screen('WillPhoneScreen'),
    needs: ['authType'],
    options: { title: '意愿认证' },
  },
  RealNameFaceCardScreen: {
    component: screen('RealNameFaceCardScreen'),
    needs: ['authType'],
    options: { title: '实名认证服务' },
  },
  FacePrivacyScreen: {
    component: screen('FacePrivacyScreen'),
    options: { title: '人脸识别服务协议' },
  },
  AuthenticationResultScreen: {
    component: screen('AuthenticationResultScreen'),
    needs: ['authType', 'authMethod'],
    options: hidden,
  },
  RealNamePhoneScreen: {
    component: screen('RealNamePhoneScreen'),
    needs: ['authType'],
    options: { title: '实名认证' },
  },
  PhonePrivacyScreen: {
    component: screen('PhonePrivacyScreen'),
    options: { title: '实名认证服务协议' },
  },
};

/** The screens of the table for a host's stack. */
export const { generateRouter: generateAuthRouter } = createFeatureStack(AuthRouter);

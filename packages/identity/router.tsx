/*
 * Maps each verification route to its screen, header options and required parameters, and builds a
 * stack from the table. The screens are loaded through dynamic imports inside functions, so
 * declaring the table doesn't load them.
 */
import { lazyRoot } from '@pelloq/navigation';
import { createFeatureStack, type RouteTable } from '@pelloq/navigation/feature-stack';
import type { AuthRoutes } from './routes';

/**
 * Shared by two routes. The first copies it before adding `gestureEnabled`, so the other isn't
 * affected.
 */
const hidden = { headerShown: false };

/**
 * Typed by `AuthRoutes`, so the route names must match that type. The result screen also needs
 * `authMethod`, which decides whether its outcome has to be polled. The two privacy screens take
 * no parameters and therefore list none.
 */
export const AuthRouter: RouteTable<AuthRoutes> = {
  AuthenticationScreen: {
    component: lazyRoot(() => import('./screens').then(screens => screens.AuthenticationScreen)),
    needs: ['authType'],
    options: { ...hidden, gestureEnabled: false },
  },
  AuthFaceScreen: {
    component: lazyRoot(() => import('./screens').then(screens => screens.AuthFaceScreen)),
    needs: ['authType'],
    options: { title: '人脸认证' },
  },
  WillPhoneScreen: {
    component: lazyRoot(() => import('./screens').then(screens => screens.WillPhoneScreen)),
    needs: ['authType'],
    options: { title: '意愿认证' },
  },
  RealNameFaceCardScreen: {
    component: lazyRoot(() => import('./screens').then(screens => screens.RealNameFaceCardScreen)),
    needs: ['authType'],
    options: { title: '实名认证服务' },
  },
  FacePrivacyScreen: {
    component: lazyRoot(() => import('./screens').then(screens => screens.FacePrivacyScreen)),
    options: { title: '人脸识别服务协议' },
  },
  AuthenticationResultScreen: {
    component: lazyRoot(() => import('./screens').then(screens => screens.AuthenticationResultScreen)),
    needs: ['authType', 'authMethod'],
    options: hidden,
  },
  RealNamePhoneScreen: {
    component: lazyRoot(() => import('./screens').then(screens => screens.RealNamePhoneScreen)),
    needs: ['authType'],
    options: { title: '实名认证' },
  },
  PhonePrivacyScreen: {
    component: lazyRoot(() => import('./screens').then(screens => screens.PhonePrivacyScreen)),
    options: { title: '实名认证服务协议' },
  },
};

/** The screens of the table for a host's stack. */
export const { generateRouter: generateAuthRouter } = createFeatureStack(AuthRouter);

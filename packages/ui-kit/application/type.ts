declare const process: { env: { EXPO_PUBLIC_BUILD_KIND?: string } };

type BuildKind = 'app' | 'miniapp' | 'web';

const applicationType = readBuildKind();

/** Kind of build that the app runs as: native app, mini program or web page. */
export const ApplicationType = {
  applicationType,
  isMiniapp: applicationType === 'miniapp',
  isWeb: applicationType === 'web',
};

function readBuildKind(): BuildKind {
  const kind = process.env.EXPO_PUBLIC_BUILD_KIND;
  return kind === 'miniapp' || kind === 'web' ? kind : 'app';
}

const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

/**
 * Only a build that isn't for production may speak without encryption, as the sandbox does. Web pages may always, where
 * they can be let through by themselves: on iOS.
 */
module.exports = config => {
  const isAllowed = process.env.PRODUCTION === 'no';
  const withAndroid = withAndroidManifest(config, project => {
    for (const { $ } of project.modResults.manifest.application) {
      $['android:usesCleartextTraffic'] = String(isAllowed);
    }
    return project;
  });
  return withInfoPlist(withAndroid, project => {
    project.modResults.NSAppTransportSecurity = {
      NSAllowsArbitraryLoadsInWebContent: true,
      NSAllowsLocalNetworking: isAllowed,
    };
    return project;
  });
};

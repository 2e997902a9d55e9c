const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

/**
 * Allows unencrypted requests only in development builds, which use the local sandbox. On iOS, web pages can always be
 * unencrypted, because they have a separate setting.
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

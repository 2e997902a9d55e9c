const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** By itself Android opens the app anew when one of these changes, without what the user had open and typed. */
const changes = ['fontScale', 'fontWeightAdjustment', 'locale', 'layoutDirection'];

module.exports = config =>
  withAndroidManifest(config, project => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    $['android:configChanges'] = [$['android:configChanges'], ...changes].join('|');
    return project;
  });

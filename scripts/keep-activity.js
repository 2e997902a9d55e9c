const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Settings whose change restarts the activity by default, which would lose open screens and unsaved input. */
const changes = ['fontScale', 'fontWeightAdjustment', 'locale', 'layoutDirection'];

module.exports = config =>
  withAndroidManifest(config, project => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    $['android:configChanges'] = [$['android:configChanges'], ...changes].join('|');
    return project;
  });

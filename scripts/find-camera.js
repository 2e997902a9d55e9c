const { withAndroidManifest } = require('expo/config-plugins');

const camera = { $: { 'android:name': 'android.media.action.IMAGE_CAPTURE' } };

/**
 * From version 11 on, Android tells an app of a camera only if it says that it looks for one. A page's field for photos
 * would wait for ever without.
 */
module.exports = config =>
  withAndroidManifest(config, project => {
    project.modResults.manifest.queries[0].intent.push({ action: [camera] });
    return project;
  });

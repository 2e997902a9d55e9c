const { withAndroidManifest } = require('expo/config-plugins');

const camera = { $: { 'android:name': 'android.media.action.IMAGE_CAPTURE' } };

/**
 * Declares that the app uses a camera app. From version 11 on, Android otherwise hides camera apps, and a web page's
 * photo input would wait forever.
 */
module.exports = config =>
  withAndroidManifest(config, project => {
    project.modResults.manifest.queries[0].intent.push({ action: [camera] });
    return project;
  });

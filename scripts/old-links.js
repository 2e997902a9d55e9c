const { withMainActivity } = require('expo/config-plugins');

const start = '    super.onCreate(null)';

/** Opened from the recent apps, Android would be given the link again that has once opened the app. */
module.exports = config =>
  withMainActivity(config, project => {
    const { contents } = project.modResults;
    if (!contents.includes(start)) throw new Error('MainActivity starts in another way than expected');
    const forget = `    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
`;
    project.modResults.contents = contents.replace(start, forget + start);
    return project;
  });

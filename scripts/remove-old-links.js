const { withMainActivity } = require('expo/config-plugins');

const start = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

/**
 * Removes outdated links from Android's activity. Android keeps the link that once opened the app. It would return it
 * again when the app is opened from the recent apps, or by a new link after its process has ended.
 */
module.exports = config =>
  withMainActivity(config, project => {
    const { contents } = project.modResults;
    if (!contents.includes(start)) throw new Error('MainActivity starts in another way than expected');
    const rightLink = `  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }

${start}    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
`;
    project.modResults.contents = contents.replace(start, rightLink);
    return project;
  });

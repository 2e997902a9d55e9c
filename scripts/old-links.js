const { withMainActivity } = require('expo/config-plugins');

const start = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

/**
 * Android keeps the link that once opened the app. It would name it again to an app opened from the recent ones, and also
 * when a new link opens the app after its process has ended.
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

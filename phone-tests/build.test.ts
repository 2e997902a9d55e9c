/*
 * Generates the native Android and iOS projects in a temporary folder and checks the result with
 * regular expressions, from permissions and links to the handling of configuration changes. The
 * setup must finish first, because the tests read the generated files through findAll, apart from
 * the last one, which runs the autolinking tools and compares their output with the dependencies
 * of the packages. Both helpers work on the temporary copy, so the repository itself gets no
 * native folders.
 */
import type { Permission } from '@pelloq/platform/permissions';

declare const __dirname: string;

const { execFile } = require('node:child_process');
const { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { promisify } = require('node:util');

const root = `${__dirname}/..`;
/**
 * Created while the file loads. mkdtempSync appends random characters, so simultaneous runs get
 * separate folders.
 */
const copy: string = mkdtempSync(`${tmpdir()}/build-`);

/**
 * Takes the program from the repository but runs it in the copy, where its output lands. A failing
 * exit code rejects the promise and so fails the caller. The buffer of 2 ** 24 bytes, or 16 MiB,
 * leaves room for long JSON output, since execFile ends a program that exceeds its limit.
 */
const run = (program: string, ...args: string[]): Promise<{ stdout: string }> =>
  promisify(execFile)(`${root}/node_modules/.bin/${program}`, args, {
    cwd: copy,
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    maxBuffer: 2 ** 24,
  });

/**
 * Returns the first group of each match, so a pattern needs the g flag, without which matchAll
 * throws, and one group: usesCleartextTraffic="(\w+)" yields ['false'].
 */
const findAll = (file: string, pattern: RegExp) =>
  Array.from((readFileSync(`${copy}/${file}`, 'utf8') as string).matchAll(pattern), match => match[1]);

beforeAll(async () => {
  for (const name of ['app.json', 'package.json', 'scripts', 'src/assets/images']) {
    cpSync(`${root}/${name}`, `${copy}/${name}`, { recursive: true });
  }
  // A link is enough for the tools to find their modules and spares copying the whole folder.
  symlinkSync(`${root}/node_modules`, `${copy}/node_modules`);
  await run('expo', 'prebuild', '--no-install');
}, 120_000);
// Removes the link to node_modules without touching the modules, because rmSync doesn't follow
// symbolic links.
afterAll(() => rmSync(copy, { recursive: true }));

/**
 * Names of each permission on Android and iOS. iOS ends the app if it requests a permission without a usage
 * description.
 */
const permissionNames: Record<Permission, { android: string[]; ios: string[] }> = {
  camera: { android: ['CAMERA'], ios: ['Camera'] },
  microphone: { android: ['RECORD_AUDIO'], ios: ['Microphone'] },
  album: {
    android: ['READ_EXTERNAL_STORAGE', 'READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO', 'READ_MEDIA_VISUAL_USER_SELECTED'],
    ios: ['PhotoLibrary', 'PhotoLibraryAdd'],
  },
  storage: { android: ['WRITE_EXTERNAL_STORAGE'], ios: [] },
  notifications: { android: ['POST_NOTIFICATIONS'], ios: [] },
  installPackages: { android: ['REQUEST_INSTALL_PACKAGES'], ios: [] },
};
/**
 * The record is keyed by Permission, so a new permission without an entry fails the type check
 * before it could be missed in this list.
 */
const requestedPermissions = Object.values(permissionNames);
/**
 * Android grants these at installation without asking the user, so they have no entry above but
 * still belong in the manifest.
 */
const automaticPermissions = ['INTERNET', 'VIBRATE'];

test('declares exactly the permissions that the app needs', () => {
  // The lookahead skips entries marked for removal, which keep a library from adding that
  // permission when the manifests are merged.
  const declared = /<uses-permission android:name="android\.permission\.(\w+)"(?! tools:node="remove")/g;
  const granted = findAll('android/app/src/main/AndroidManifest.xml', declared);
  // Sorting makes the order irrelevant, while a missing, additional or repeated permission still
  // fails.
  expect(granted.sort()).toEqual(
    [...automaticPermissions, ...requestedPermissions.flatMap(({ android }) => android)].sort(),
  );

  // A key counts only if its text starts with 用于 and ends with 。, so a description in another form
  // shows up as missing. NSCameraUsageDescription yields Camera.
  const explained = findAll(
    'ios/Vantrelo/Info.plist',
    /<key>NS(\w+)UsageDescription<\/key>\s*<string>用于.+。<\/string>/g,
  );
  expect(explained.sort()).toEqual(requestedPermissions.flatMap(({ ios }) => ios).sort());
});

test('allows unencrypted requests in production only for web pages on iOS', () => {
  expect(findAll('android/app/src/main/AndroidManifest.xml', /usesCleartextTraffic="(\w+)"/g)).toEqual(['false']);
  // Collects the exceptions that are switched on. Any other one, such as a general
  // NSAllowsArbitraryLoads, would lengthen the list and fail.
  expect(findAll('ios/Vantrelo/Info.plist', /<key>NSAllows(\w+)<\/key>\s*<true\/>/g)).toEqual([
    'ArbitraryLoadsInWebContent',
  ]);
});

test('registers the app for its links', () => {
  expect(findAll('android/app/src/main/AndroidManifest.xml', /<data android:scheme="(\w+)"\/>/g)).toContain('vantrelo');
  expect(findAll('ios/Vantrelo/Info.plist', /<string>(\w+)<\/string>/g)).toContain('vantrelo');
  const activity = 'android/app/src/main/java/com/pelloq/vantrelo/MainActivity.kt';
  // The link must be cleared before super.onCreate hands the intent on, or reopening the app from
  // the recent apps would follow an old link again. [^}]* keeps both statements in the same block.
  expect(findAll(activity, /isFromHistory\) (intent\.data = null)[^}]*super\.onCreate/g)).toHaveLength(1);
  // Without setIntent the activity would keep returning the intent it was started with, not the
  // new link.
  expect(findAll(activity, /super\.onNewIntent\(intent\)\s+(setIntent)/g)).toHaveLength(1);
});

test('lets photo inputs of web pages find the camera on Android', () => {
  // Since Android 11 an app finds other apps for an action only if its manifest declares the
  // query.
  const queries = /<intent>\s*<action android:name="([^"]+)"\/>/g;
  expect(findAll('android/app/src/main/AndroidManifest.xml', queries)).toContain('android.media.action.IMAGE_CAPTURE');
});

test('keeps the activity on Android when the user changes the font size or language', () => {
  // The attribute is one string such as a|b|c. Android recreates the activity on a change that
  // isn't listed there, which would lose the state of the open screen.
  const changes = findAll('android/app/src/main/AndroidManifest.xml', /configChanges="([^"]+)"/g)
    .join()
    .split('|');
  expect(changes).toEqual(expect.arrayContaining(['screenSize', 'uiMode', 'fontScale', 'locale']));
});

test.each([
  { system: 'android', expo: 'android' },
  { system: 'ios', expo: 'apple' },
])('links every native module that a package uses into the build for $system', async ({ system, expo }) => {
  // Expo modules and other React Native libraries are linked by separate mechanisms, so a package
  // counts as linked if either tool reports it.
  const [modules, others] = await Promise.all([
    run('expo-modules-autolinking', 'resolve', '--platform', expo, '--json'),
    run('expo-modules-autolinking', 'react-native-config', '--platform', system, '--json'),
  ]);
  const linked = [
    ...JSON.parse(modules.stdout).modules.map((module: { packageName: string }) => module.packageName),
    ...Object.keys(JSON.parse(others.stdout).dependencies),
  ];
  const packages: string[] = readdirSync(`${root}/packages`);
  const used = packages.flatMap(name => Object.keys(require(`../packages/${name}/package.json`).dependencies ?? {}));
  // A library counts as native if it ships a folder named after the system. Those written purely
  // in JavaScript have none and need no linking.
  const isNative = (name: string) => existsSync(`${root}/node_modules/${name}/${system}`);
  expect(used.filter(name => isNative(name) && !linked.includes(name))).toEqual([]);
});

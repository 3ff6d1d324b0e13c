/*
 * Runs Expo's prebuild on a copy of the app's configuration in a temporary folder, then reads the
 * native files that come out. `beforeAll` fills this folder once, the tests share it, and
 * `afterAll` removes it. The Android test makes its project twice before it reads anything, so a
 * count of one shows that an edit to a generated file isn't repeated. The others expect a refusal
 * of one application id, and certain entries in the Info.plist of an iPhone app.
 */
import { execFile } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { createSquareAsync } from '@expo/image-utils';
import { getTheme } from '@/utils/theme';
import permissionTexts from './permission-texts.json';
import whiteLabel from './white-label.json';

const folder = mkdtempSync(join(tmpdir(), 'native-'));
const run = promisify(execFile);

/** Makes a phone's native project as a build does. */
const prebuild = (platform: 'android' | 'ios', applicationId: string, ...options: string[]) =>
  run('node', [resolve('node_modules/expo/bin/cli'), 'prebuild', '--no-install', '--platform', platform, ...options], {
    cwd: folder,
    env: {
      ...process.env,
      APPLICATION_ID: applicationId,
      CI: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      EXPO_PUBLIC_INTERCOM_API_KEY: 'key',
      EXPO_PUBLIC_INTERCOM_APP_ID: 'app',
    },
  });

/**
 * Paths start at `android/app/src/main`, so `../../../settings.gradle` leads to
 * `android/settings.gradle`.
 */
const read = (file: string) => readFileSync(join(folder, 'android/app/src/main', file), 'utf8');
const toTitle = (name: string) => `${name[0]?.toUpperCase()}${name.slice(1)}`;
/**
 * Red, green and blue as numbers: `#12a35a` gives 18, 163 and 90. An empty text gives NaN three
 * times, which no comparison accepts.
 */
const getBytes = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
const count = (text: string, part: string) => text.split(part).length - 1;

// Prebuild writes into the folder that it runs in, so it gets copies; the installed packages are
// only linked, as copying them would take long.
beforeAll(async () => {
  for (const name of ['app.config.ts', 'config', 'package.json', 'src/assets']) {
    cpSync(name, join(folder, name), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  // An icon of one plain colour makes the result predictable: the Android test looks for the same
  // `#12a35a` as the launcher icon's background.
  writeFileSync(join(folder, 'src/assets/icon.png'), await createSquareAsync({ color: '#12a35a', size: 64 }));
});
afterAll(() => rmSync(folder, { force: true, recursive: true }));

test("Android's project can be made again and again, and asks for no more than the app needs", async () => {
  await prebuild('android', 'in.space');
  // The second time over what is there.
  await prebuild('android', 'in.space', '--no-clean');
  const activity = read('java/in/space/MainActivity.kt');
  // Kotlin takes its own words in quotes alone.
  for (const code of [activity, read('java/in/space/IntercomFirebaseMessagingService.kt')]) {
    expect(code).toMatch(/^package `in`\.`space`$/m);
  }
  expect(count(activity, 'setIntent(intent)')).toBe(1);
  expect(count(activity, 'intent = android')).toBe(1);
  // The count above has shown that the assignment is there; otherwise its index would be -1 and
  // pass as the smaller one.
  expect(activity.indexOf('intent = android')).toBeLessThan(activity.indexOf('super.onCreate'));

  const application = read('java/in/space/MainApplication.kt');
  expect(count(application, 'isOneShot() = true')).toBe(1);
  expect(application.indexOf('setOkHttpClientFactory')).toBeLessThan(application.indexOf('loadReactNative(this)'));

  // Gradle refuses the package's own build file.
  expect(count(read('../../../settings.gradle'), 'wifi.buildFileName =')).toBe(1);
  expect(read('../../../wifi.gradle')).toContain("compileSdkVersion safeExtGet('compileSdkVersion',");

  // Launchers cut off the outer sixth on each side.
  expect(read('res/mipmap-anydpi-v26/ic_launcher.xml')).toContain('ic_launcher_foreground" android:inset="16.67%"');
  expect(read('res/values/colors.xml')).toContain('<color name="iconBackground">#12a35a</color>');

  const manifest = read('AndroidManifest.xml');
  expect(count(manifest, '"android.hardware.camera" android:required="false"')).toBe(1);
  expect(manifest).toContain('android:allowBackup="false"');
  expect(manifest).not.toContain('SYSTEM_ALERT_WINDOW');
  // The manifest merger drops a permission marked like this even if a library's own manifest asks
  // for it.
  expect(manifest).toMatch(/RECORD_AUDIO" tools:node="remove"/);
  expect(manifest).toMatch(/configChanges="[^"]*\|fontScale\|layoutDirection\|locale"/);
  const styles = read('res/values/styles.xml');
  expect(count(styles, '<style name="AppTheme"')).toBe(1);
  expect(styles).toContain('<style name="AppTheme" parent="Theme.Material3.DayNight.NoActionBar">');
  for (const [values, isDark] of [
    ['values', false],
    ['values-night', true],
  ] as const) {
    const { colors } = getTheme(whiteLabel.config.colorMaterialSource, isDark);
    const written = read(`res/${values}/colors.xml`);
    // Those of the system's dialogs that the app's own screens have, too.
    const shared = Object.entries(colors).filter(([role]) => styles.includes(`"color${toTitle(role)}">@color/`));
    // Without a lower bound, a change in how the styles are written could leave the list empty,
    // and the loop below would check nothing.
    expect(shared.length).toBeGreaterThan(15);
    for (const [role, color] of shared) {
      // A role that is missing from this file leaves `own` empty, and the comparison below then
      // fails.
      const [, own = ''] = new RegExp(`"color${toTitle(role)}">(#\\w{6})<`).exec(written) ?? [];
      // What lies between two colours may be rounded either way.
      expect(getBytes(own).every((byte, index) => Math.abs(byte - (getBytes(color)[index] ?? 0)) <= 1)).toBe(true);
    }
  }
});

test('an id that Java refuses stops the build, which says what to set', async () => {
  // `new` is a reserved word in Java, while `in` is one in Kotlin only, which is why `in.space`
  // builds above. The dot in the pattern matches no line break, so the variable and the refused
  // part must stand in one line of the message.
  await expect(prebuild('android', 'new.space')).rejects.toThrow(/APPLICATION_ID.* "new"/);
});

test('an iPhone app starts, and says what each thing is for that its libraries name', async () => {
  await prebuild('ios', 'in.space');
  // If no Info.plist was made, `file` is empty and the path below is the `ios` folder itself, so
  // reading it fails the test.
  const [file = ''] = readdirSync(join(folder, 'ios'), { recursive: true }).filter((name) =>
    `${name}`.endsWith('/Info.plist'),
  );
  const info = readFileSync(join(folder, 'ios', `${file}`), 'utf8');
  // The system ends an app without it.
  expect(info).toContain('<key>UISceneDelegateClassName</key>');
  // The store refuses it without these.
  for (const [key, text] of Object.entries(permissionTexts.en.ios)) {
    expect(info).toMatch(new RegExp(`<key>${key}</key>\\s*<string>${text}</string>`));
  }
});

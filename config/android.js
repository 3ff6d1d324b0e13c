const {
  AndroidConfig,
  CodeGenerator,
  withAndroidColors,
  withAndroidColorsNight,
  withAndroidManifest,
  withAndroidStyles,
  withFinalizedMod,
  withMainActivity,
  withMainApplication,
  withPlugins,
  withSettingsGradle,
} = require('expo/config-plugins');
const { getPngInfo } = require('@expo/image-utils');
const { readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

// As a whole the package can be loaded by bundlers alone.
const colorUtilities = dirname(require.resolve('@material/material-color-utilities'));
const { CorePalette } = require(join(colorUtilities, 'palettes/core_palette.js'));
const { argbFromHex, hexFromArgb } = require(join(colorUtilities, 'utils/string_utils.js'));

const keywordsOfJava = new Set(
  `abstract assert boolean break byte case catch char class const continue default do double else enum extends false final
  finally float for goto if implements import instanceof int interface long native new null package private protected
  public return short static strictfp super switch synchronized this throw throws transient true try void volatile
  while`.split(/\s+/),
);

/** The id is also the package of the app's own code. */
const withPackage = (config) =>
  withFinalizedMod(config, [
    'android',
    (prepared) => {
      const parts = prepared.android.package.split('.');
      const keyword = parts.find((part) => keywordsOfJava.has(part));
      if (keyword) {
        throw new Error(`APPLICATION_ID must be set to an id without "${keyword}", which Java keeps to itself.`);
      }
      // Kotlin keeps other words to itself, such as "in", but takes them in quotes.
      const header = `package ${parts.map((part) => `\`${part}\``).join('.')}`;
      const folder = join(prepared.modRequest.platformProjectRoot, 'app/src/main/java', ...parts);
      for (const name of readdirSync(folder).filter((file) => file.endsWith('.kt'))) {
        const file = join(folder, name);
        writeFileSync(file, readFileSync(file, 'utf8').replace(/^package .*/m, header));
      }
      return prepared;
    },
  ]);

/** Only part of the app needs them, and the store would hide it from tablets that lack one. */
const optionalFeatures = ['android.hardware.camera', 'android.hardware.camera.autofocus', 'android.hardware.location'];

const withManifest = (config) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    // Draws over other apps, which only the developer's own build does.
    AndroidConfig.Permissions.removePermissions(modResults, ['SYSTEM_ALERT_WINDOW']);
    modResults.manifest['uses-feature'] = optionalFeatures.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }));
    // A window that started again would lose what was typed, and React Native draws these anew by itself.
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(modResults).$;
    const changes = new Set([
      ...activity['android:configChanges'].split('|'),
      'fontScale',
      'layoutDirection',
      'locale',
    ]);
    activity['android:configChanges'] = [...changes].join('|');
    // Libraries may ask for a backup, too.
    AndroidConfig.Manifest.getMainApplicationOrThrow(modResults).$['tools:replace'] = 'android:allowBackup';
    return { ...rest, modResults };
  });

/** Adds code to one of the app's own files. */
const addCode = (src, code) => CodeGenerator.mergeContents({ ...code, comment: '//', src }).contents;

const activityCode = [
  {
    anchor: /class MainActivity/,
    newSrc: `  /** What comes before the app can hear of it stays: the app then asks for the latest link. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    offset: 1,
    tag: 'latest-intent',
  },
  {
    anchor: /super\.onCreate\(null\)/,
    newSrc: `    // A window that is restored, or opened from the recent apps, has followed its link or notification before.
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent = android.content.Intent()`,
    offset: 0,
    tag: 'followed-intent',
  },
];

const withIntents = (config) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const contents = activityCode.reduce(addCode, modResults.contents);
    return { ...rest, modResults: { ...modResults, contents } };
  });

const network = 'com.facebook.react.modules.network.OkHttpClientProvider';

const networkCode = {
  anchor: /super\.onCreate\(\)/,
  newSrc: `    // A request whose connection breaks is sent again, though the service may have carried it out: whoever books a room
    // would have it twice. What can be written only once isn't sent again.
    ${network}.setOkHttpClientFactory {
      ${network}.createClientBuilder(this).addInterceptor { chain ->
        val request = chain.request()
        val once = request.body?.let { body ->
          object : okhttp3.RequestBody() {
            override fun contentLength() = body.contentLength()
            override fun contentType() = body.contentType()
            override fun isOneShot() = true
            override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
          }
        }
        chain.proceed(request.newBuilder().method(request.method, once).build())
      }.build()
    }`,
  offset: 1,
  tag: 'requests-once',
};

const withRequestsOnce = (config) =>
  withMainApplication(config, ({ modResults, ...rest }) => ({
    ...rest,
    modResults: { ...modResults, contents: addCode(modResults.contents, networkCode) },
  }));

/** What the system's own dialogs are drawn with: each colour's palette, and its tone there in a light and a dark scheme. */
const themeColors = {
  'android:colorBackground': ['n1', 98, 6],
  colorError: ['error', 40, 80],
  colorOnBackground: ['n1', 10, 90],
  colorOnError: ['error', 100, 20],
  colorOnPrimary: ['a1', 100, 20],
  colorOnPrimaryContainer: ['a1', 30, 90],
  colorOnSecondaryContainer: ['a2', 30, 90],
  colorOnSurface: ['n1', 10, 90],
  colorOnSurfaceVariant: ['n2', 30, 80],
  colorOnTertiaryContainer: ['a3', 30, 90],
  colorOutline: ['n2', 50, 60],
  colorOutlineVariant: ['n2', 80, 30],
  colorPrimary: ['a1', 40, 80],
  colorPrimaryContainer: ['a1', 90, 30],
  colorSecondaryContainer: ['a2', 90, 30],
  colorSurface: ['n1', 98, 6],
  colorSurfaceContainerHigh: ['n1', 92, 17],
  colorSurfaceContainerHighest: ['n1', 90, 22],
  colorSurfaceVariant: ['n2', 90, 30],
  colorTertiaryContainer: ['a3', 90, 30],
};

const getColorName = (attribute) => attribute.replace('android:', '');

/** Gives the system's own dialogs the shape of the app's and the colours of its scheme. */
const withTheme = (config, source) => {
  const palettes = CorePalette.of(argbFromHex(source));
  const setColors =
    (isDark) =>
    ({ modResults, ...rest }) => {
      for (const [attribute, [palette, lightTone, darkTone]] of Object.entries(themeColors)) {
        const value = hexFromArgb(palettes[palette].tone(isDark ? darkTone : lightTone));
        AndroidConfig.Colors.assignColorValue(modResults, { name: getColorName(attribute), value });
      }
      return { ...rest, modResults };
    };
  const colored = withAndroidColorsNight(withAndroidColors(config, setColors(false)), setColors(true));
  return withAndroidStyles(colored, ({ modResults, ...rest }) => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    const items = {
      ...Object.fromEntries(Object.keys(themeColors).map((name) => [name, `@color/${getColorName(name)}`])),
      colorAccent: '@color/colorPrimary',
      dialogCornerRadius: '28dp',
    };
    for (const [name, value] of Object.entries(items)) {
      AndroidConfig.Styles.assignStylesValue(modResults, { add: true, name, parent, value });
    }
    const theme = modResults.resources.style.find(({ $ }) => $.name === parent.name);
    theme.$.parent = 'Theme.Material3.DayNight.NoActionBar';
    return { ...rest, modResults };
  });
};

/** What most of a picture's edge is painted with; nothing when that is see-through. */
async function readEdgeColor(file) {
  const { data, height, width } = await getPngInfo(file);
  const counts = {};
  for (let pixel = 0; pixel < width * height; pixel += 1) {
    const [x, y] = [pixel % width, Math.floor(pixel / width)];
    if (x > 0 && x < width - 1 && y > 0 && y < height - 1) continue;
    const color = data.toString('hex', 4 * pixel, 4 * pixel + 4);
    counts[color] = (counts[color] ?? 0) + 1;
  }
  const [[color]] = Object.entries(counts).sort(([, one], [, other]) => other - one);
  return color.endsWith('ff') ? `#${color.slice(0, 6)}` : undefined;
}

const wholeLayer = '<foreground android:drawable="@mipmap/ic_launcher_foreground"/>';
const innerLayer =
  '<foreground><inset android:drawable="@mipmap/ic_launcher_foreground" android:inset="16.67%"/></foreground>';

/** Launchers show the middle two thirds of an icon's layers: the whole picture goes in there, and its edge around it. */
const withIcon = (config) => {
  const withEdgeColor = withAndroidColors(config, async ({ modResults, ...rest }) => {
    const value = await readEdgeColor(join(rest.modRequest.projectRoot, config.icon));
    const colors = value
      ? AndroidConfig.Colors.assignColorValue(modResults, { name: 'iconBackground', value })
      : modResults;
    return { ...rest, modResults: colors };
  });
  return withFinalizedMod(withEdgeColor, [
    'android',
    (prepared) => {
      const folder = join(prepared.modRequest.platformProjectRoot, 'app/src/main/res/mipmap-anydpi-v26');
      for (const name of readdirSync(folder)) {
        const file = join(folder, name);
        const icon = readFileSync(file, 'utf8');
        if (!icon.includes(wholeLayer)) throw new Error(`config/android.js finds no "${wholeLayer}" in ${file}.`);
        writeFileSync(file, icon.replace(wholeLayer, innerLayer));
      }
      return prepared;
    },
  ]);
};

const wifi = 'react-native-wifi-reborn';

/** Its build file asks for versions by names without quotes, which Gradle refuses. The project takes a corrected copy. */
const withWifi = (config) =>
  withFinalizedMod(
    withSettingsGradle(config, (settings) => {
      // The native project may have been made before.
      if (settings.modResults.contents.includes('wifi.gradle')) return settings;
      settings.modResults.contents += `
def wifi = project(':${wifi}')
wifi.buildFileName = wifi.projectDir.toPath().relativize(new File(rootDir, 'wifi.gradle').toPath()).toString()
`;
      return settings;
    }),
    [
      'android',
      (prepared) => {
        const file = join(dirname(require.resolve(`${wifi}/package.json`)), 'android/build.gradle');
        const code = readFileSync(file, 'utf8').replace(/safeExtGet\((\w+Version),/g, "safeExtGet('$1',");
        writeFileSync(join(prepared.modRequest.platformProjectRoot, 'wifi.gradle'), code);
        return prepared;
      },
    ],
  );

/** What Android's project needs beyond what the app's configuration can say. */
module.exports = (config, { colorMaterialSource }) =>
  withPlugins(config, [
    withPackage,
    withManifest,
    withIntents,
    withRequestsOnce,
    withIcon,
    withWifi,
    [withTheme, colorMaterialSource],
  ]);

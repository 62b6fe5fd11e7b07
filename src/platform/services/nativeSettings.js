/**
 * Writes into the generated native projects what no other plugin does, above all for the outside
 * services whose keys the build has. Listed under `plugins` in `app.config.ts`.
 */
const { copyFileSync, readFileSync, rmSync, writeFileSync } = require('node:fs');
const { basename, join } = require('node:path');

const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');

const given = (name) => process.env[`EXPO_PUBLIC_${name}`] || process.env[name] || '';

/**
 * Puts lines before a line of generated code; a template without that line must not go unnoticed. The first
 * of them tells whether they are there already: others may have written between them since.
 */
function before(contents, line, added) {
  if (contents.includes(added.split('\n')[0])) return contents;
  if (!contents.includes(line)) throw new Error(`The native template has no "${line.trim()}"`);
  return contents.replace(line, `${added}\n${line}`);
}

/** Android's own cursors and dialogs have the app's colour. */
const withAccent = (config) =>
  withAndroidStyles(config, (android) => {
    android.modResults = AndroidConfig.Styles.assignStylesValue(android.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'colorAccent',
      value: '@color/colorPrimary',
    });
    return android;
  });

const REACT_HEADER = /"(RCT\w+\.h)"/g;

/** Since version 15 Android draws pages below its own bars, too. This one keeps the bank's clear of them. */
const CLEAR_OF_BARS = `
        android.widget.FrameLayout page = new android.widget.FrameLayout(this);
        page.setFitsSystemWindows(true);
        page.setSystemUiVisibility(View.SYSTEM_UI_FLAG_LIGHT_STATUS_BAR);
        page.addView(webview);
        rootview.addView(page);`;

/** Files of packages that stand still: what they say, and what today's phones and tools need. */
const OUTDATED = {
  android: [
    [
      'SUPPORT_CHAT_APP_KEY',
      'react-native-zohosalesiq-mobilisten/android/build.gradle',
      'jcenter()',
      'mavenCentral()',
    ],
    [
      'RAZORPAY_KEY',
      'react-native-customui/android/build.gradle',
      'compileSdkVersion 31',
      'compileSdkVersion rootProject.ext.compileSdkVersion',
    ],
    [
      'RAZORPAY_KEY',
      'react-native-customui/android/src/main/java/com/razorpay/rn/custom/RazorpayPaymentActivity.java',
      'rootview.addView(webview);',
      CLEAR_OF_BARS.trim(),
    ],
  ],
  ios: ['RazorpayCustomui.h', 'RazorpayEventEmitterCustom.h', 'RazorpayEventEmitterCustom.m'].map(
    (file) => ['RAZORPAY_KEY', `react-native-customui/ios/${file}`, REACT_HEADER, '<React/$1>'],
  ),
};

const withMendedPackages = (config, platform) =>
  withDangerousMod(config, [
    platform,
    (native) => {
      for (const [key, path, old, current] of OUTDATED[platform]) {
        if (!given(key)) continue;
        const file = join(native.modRequest.projectRoot, 'node_modules', path);
        const contents = readFileSync(file, 'utf8');
        const mended = contents.replace(old, current);
        if (mended === contents) continue;
        // Other projects may have the same file: some package managers only link it.
        rmSync(file);
        writeFileSync(file, mended);
      }
      return native;
    },
  ]);

/** Adds a part of the app that is written in Kotlin. Android calls it for what the action names. */
function withKotlin(config, kind, file, action) {
  const name = basename(file, '.kt');
  config = withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    const others = (application[kind] ?? []).filter(({ $ }) => $['android:name'] !== `.${name}`);
    application[kind] = [
      ...others,
      {
        $: { 'android:name': `.${name}`, 'android:exported': 'false' },
        'intent-filter': [{ action: [{ $: { 'android:name': action } }] }],
      },
    ];
    return android;
  });
  return withDangerousMod(config, [
    'android',
    (android) => {
      const code = join(android.modRequest.platformProjectRoot, 'app/src/main/java/app/morsle');
      copyFileSync(require.resolve(file), join(code, `${name}.kt`));
      return android;
    },
  ]);
}

/**
 * Android may end the app in the background and later bring it back with all that once opened it. Then
 * the old link or notification must not be followed again, nor a new link get lost.
 */
const withEachLinkOnce = (config) =>
  withMainActivity(config, (android) => {
    const { contents } = android.modResults;
    android.modResults.contents = before(
      before(
        before(contents, 'import android.os.Build', 'import android.content.Intent'),
        '  override fun onCreate(savedInstanceState: Bundle?) {',
        [
          '  override fun onNewIntent(intent: Intent) {',
          '    super.onNewIntent(intent)',
          '    setIntent(intent)',
          '  }',
          '',
        ].join('\n'),
      ),
      '    super.onCreate(null)',
      [
        '    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0',
        '    if (savedInstanceState != null || isFromHistory) setIntent(Intent())',
      ].join('\n'),
    );
    return android;
  });

const withPushPictures = (config) =>
  withKotlin(
    config,
    'receiver',
    '../push/PictureService.kt',
    'expo.modules.notifications.NOTIFICATION_EVENT',
  );

function withPushService(config) {
  config = withKotlin(config, 'service', './PushService.kt', 'com.google.firebase.MESSAGING_EVENT');
  return withAppBuildGradle(config, (android) => {
    android.modResults.contents = before(
      android.modResults.contents,
      '    implementation("com.facebook.react:react-android")',
      '    implementation("com.google.firebase:firebase-messaging:25.0.1")',
    );
    return android;
  });
}

function withCleverTap(config) {
  const settings = {
    CLEVERTAP_ACCOUNT_ID: given('CLEVERTAP_ACCOUNT_ID'),
    CLEVERTAP_TOKEN: given('CLEVERTAP_TOKEN'),
    CLEVERTAP_REGION: given('CLEVERTAP_REGION') || 'in1',
  };

  config = withPushService(config);
  config = withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    // That of expo-notifications. Left out, Android shows a white square.
    const all = { ...settings, CLEVERTAP_NOTIFICATION_ICON: 'notification_icon' };
    for (const [name, value] of Object.entries(all)) {
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, name, value);
    }
    return android;
  });
  config = withMainApplication(config, (android) => {
    android.modResults.contents = before(
      android.modResults.contents,
      '    super.onCreate()',
      [
        '    com.clevertap.android.sdk.ActivityLifecycleCallback.register(this)',
        '    com.clevertap.react.CleverTapRnAPI.initReactNativeIntegration(this)',
      ].join('\n'),
    );
    return android;
  });

  // Since version 12 Android itself opens the app that still runs, and the package hears of no press.
  config = withMainActivity(config, (android) => {
    android.modResults.contents = before(
      android.modResults.contents,
      '    setIntent(intent)',
      [
        '    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) {',
        '      com.clevertap.android.sdk.CleverTapAPI.getDefaultInstance(this)',
        '        ?.pushNotificationClickedEvent(intent.extras)',
        '    }',
      ].join('\n'),
    );
    return android;
  });

  config = withInfoPlist(config, (ios) => {
    ios.modResults.CleverTapAccountID = settings.CLEVERTAP_ACCOUNT_ID;
    ios.modResults.CleverTapToken = settings.CLEVERTAP_TOKEN;
    ios.modResults.CleverTapRegion = settings.CLEVERTAP_REGION;
    return ios;
  });
  return withAppDelegate(config, (ios) => {
    const { contents } = ios.modResults;
    ios.modResults.contents = before(
      before(contents, 'import React\n', 'import CleverTapSDK'),
      '    let delegate = ReactNativeDelegate()',
      '    CleverTap.autoIntegrate()',
    );
    return ios;
  });
}

/** Each platform has a settings file of its own. */
function withFirebase(config) {
  const files = { android: given('GOOGLE_SERVICES_JSON'), ios: given('GOOGLE_SERVICES_PLIST') };
  const modsBefore = { android: { ...config.mods?.android }, ios: { ...config.mods?.ios } };
  for (const platform of Object.keys(files)) {
    config[platform] = { ...config[platform], googleServicesFile: files[platform] || undefined };
  }
  // Swift packages would ask for dynamic frameworks, which many other pods can't be.
  config = require('@react-native-firebase/app/app.plugin')(config, { ios: { disableSPM: true } });
  // What it learns from an e-mail address, an iPhone learns with a pod of its own.
  config = require('@react-native-firebase/analytics/app.plugin')(config, {
    ios: { googleAppMeasurementOnDeviceConversion: true },
  });
  // Without its file the package would end the build: such a platform stays as it was.
  for (const platform of Object.keys(files)) {
    if (!files[platform]) config.mods[platform] = modsBefore[platform];
  }
  return config;
}

/** Hands the package each link that opens the app: without, only a closed app's first one is known. */
function withSingular(config) {
  config = require('singular-react-native/app.plugin')(config);
  config = withMainActivity(config, (android) => {
    android.modResults.contents = before(
      android.modResults.contents,
      '  }\n\n  override fun onCreate(savedInstanceState: Bundle?) {',
      '    net.singular.react_native.SingularBridgeModule.onNewIntent(intent)',
    );
    return android;
  });
  // Swift can't read the package's header. The links that start the app come here, too.
  return withAppDelegate(config, (ios) => {
    const call = (method, link) =>
      `    _ = (NSClassFromString("SingularBridge") as? NSObject.Type)?.perform(Selector(("${method}:")), with: ${link})`;
    ios.modResults.contents = before(
      before(
        ios.modResults.contents,
        '    return super.application(app, open: url, options: options)',
        call('startSessionWithLaunchOptions', '[UIApplication.LaunchOptionsKey.url: url]'),
      ),
      '    let result = RCTLinkingManager.application(application, continue: userActivity',
      call('startSessionWithUserActivity', 'userActivity'),
    );
    return ios;
  });
}

module.exports = (config) => {
  config = withPushPictures(withAccent(config));
  for (const platform of Object.keys(OUTDATED)) config = withMendedPackages(config, platform);
  if (given('CLEVERTAP_ACCOUNT_ID')) config = withCleverTap(config);
  if (given('GOOGLE_SERVICES_JSON') || given('GOOGLE_SERVICES_PLIST'))
    config = withFirebase(config);
  if (given('SINGULAR_KEY')) config = withSingular(config);
  // The last one writes first: what the others add to it has to be there.
  return withEachLinkOnce(config);
};

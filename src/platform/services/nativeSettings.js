/**
 * Writes what the outside services need into the generated native projects, for those whose keys
 * the build has. Listed under `plugins` in `app.config.ts`.
 */
const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
} = require('expo/config-plugins');

const given = (name) => process.env[`EXPO_PUBLIC_${name}`] || process.env[name] || '';

/** Puts lines before a line of generated code; a template without that line must not go unnoticed. */
function before(contents, line, added) {
  if (!contents.includes(line)) throw new Error(`The native template has no "${line.trim()}"`);
  return contents.replace(line, `${added}\n${line}`);
}

function withCleverTap(config) {
  const settings = {
    CLEVERTAP_ACCOUNT_ID: given('CLEVERTAP_ACCOUNT_ID'),
    CLEVERTAP_TOKEN: given('CLEVERTAP_TOKEN'),
    CLEVERTAP_REGION: given('CLEVERTAP_REGION') || 'in1',
  };

  config = withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    for (const [name, value] of Object.entries(settings)) {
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
  // Without its file the package would end the build: such a platform stays as it was.
  for (const platform of Object.keys(files)) {
    if (!files[platform]) config.mods[platform] = modsBefore[platform];
  }
  return config;
}

module.exports = (config) => {
  if (given('CLEVERTAP_ACCOUNT_ID')) config = withCleverTap(config);
  if (given('GOOGLE_SERVICES_JSON') || given('GOOGLE_SERVICES_PLIST'))
    config = withFirebase(config);
  if (given('SINGULAR_KEY')) config = require('singular-react-native/app.plugin')(config);
  return config;
};

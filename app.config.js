const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { version } = require('./package.json');

// `expo export` reads this file before the `.env` file.
const valuesFile = join(__dirname, '.env');
if (existsSync(valuesFile)) process.loadEnvFile(valuesFile);

/** Builds for tests get no values, so that they can't reach a real server. */
const env = process.env.SANDBOX_ONLY ? {} : process.env;

/** Google Play requires a higher number for every release, e.g. 22900 for 2.29.0. */
const versionCode = version.split('.').reduce((code, part) => code * 100 + Number(part), 0);

/** Values that the build passes to the app, with their environment variables. Unset ones are left out. */
const variables = {
  sandboxUrl: 'SANDBOX_URL',
  appEnv: 'APP_ENV',
  apiUrl: 'API_URL',
  websocketUrl: 'WEBSOCKET_URL',
  clientId: 'CLIENT_ID',
  clientSecret: 'CLIENT_SECRET',
  intercomAccessToken: 'INTERCOM_ACCESS_TOKEN',
  rotamintUrl: 'ROTAMINT_URL',
  rotamintS3ImagesBucket: 'ROTAMINT_S3_IMAGES_BUCKET',
  streamIOUrl: 'STREAM_IO_URL',
  streamIOApiKey: 'STREAM_IO_API_KEY',
  newStreamIOApiKey: 'NEW_STREAM_IO_API_KEY',
  videoAskUrl: 'VIDEO_ASK_URL',
  pushProjectId: 'PUSH_PROJECT_ID',
  segmentApiKey: 'SEGMENT_API_KEY',
  newRelicAndroidAppToken: 'NEW_RELIC_ANDROID_APP_TOKEN',
  newRelicIOSAppToken: 'NEW_RELIC_IOS_APP_TOKEN',
  statsigApiKey: 'STATSIG_API_KEY',
  survicateWorkspaceKey: 'SURVICATE_WORKSPACE_KEY',
  googleMapsUrl: 'GOOGLE_MAPS_URL',
  androidGoogleApiKey: 'ANDROID_GOOGLE_API_KEY',
  iosGoogleApiKey: 'IOS_GOOGLE_API_KEY',
  devGoogleApiKey: 'DEV_GOOGLE_API_KEY',
};

const extra = Object.fromEntries(
  Object.entries(variables)
    .map(([name, variable]) => [name, env[variable]])
    .filter(([, value]) => value !== undefined),
);

const addresses = ['sandboxUrl', 'apiUrl', 'websocketUrl', 'rotamintUrl', 'googleMapsUrl', 'streamIOUrl'];
for (const name of addresses) {
  if (name in extra && !/^(https?|wss?):\/\/[^/\s]+/.test(extra[name])) {
    throw new Error(`${variables[name]} is "${extra[name]}", which is no web address: set it to one like https://api.example.com.`);
  }
}

/** A production build must not use the sandbox or unencrypted connections, and has its own key for maps. */
if (extra.appEnv === 'production') {
  delete extra.devGoogleApiKey;
  if (!extra.apiUrl) throw new Error("APP_ENV is production, but no API_URL is set: set it to the platform's address.");
  for (const name of addresses) {
    if (/^(http|ws):/.test(extra[name])) throw new Error(`${variables[name]} is "${extra[name]}": in production it needs https.`);
  }
}

/** Service for updates of the JavaScript bundle, which must be signed. Without a URL, updates are disabled. */
const { UPDATES_URL, UPDATES_CERTIFICATE } = env;
if (UPDATES_URL && !(UPDATES_URL.startsWith('https://') && UPDATES_CERTIFICATE)) {
  throw new Error(`UPDATES_URL is "${UPDATES_URL}": it needs https, and the file of its certificate in UPDATES_CERTIFICATE.`);
}
const updates = UPDATES_URL
  ? { url: UPDATES_URL, codeSigningCertificate: UPDATES_CERTIFICATE, codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' } }
  : { enabled: false };

/** Both are optional: the Firebase file for push messages, and the New Relic token, which adds its plugin to the build. */
const { GOOGLE_SERVICES_FILE, NEW_RELIC_ANDROID_APP_TOKEN } = env;

module.exports = {
  expo: {
    name: 'Zelmo for cleaners',
    slug: 'zelmo-cleaner',
    version,
    scheme: 'zelmo-cleaner',
    orientation: 'portrait',
    icon: './assets/icon.png',
    platforms: ['android', 'web'],
    experiments: { reactCompiler: true },
    runtimeVersion: { policy: 'appVersion' },
    updates,
    android: {
      package: 'com.zelmo.cleaner',
      versionCode,
      ...(GOOGLE_SERVICES_FILE && { googleServicesFile: GOOGLE_SERVICES_FILE }),
      adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#2298AC' },
      permissions: [
        'android.permission.CAMERA',
        'android.permission.RECORD_AUDIO',
        'android.permission.ACCESS_FINE_LOCATION',
        'android.permission.ACCESS_COARSE_LOCATION',
        'android.permission.READ_MEDIA_IMAGES',
        'android.permission.POST_NOTIFICATIONS',
        'android.permission.USE_BIOMETRIC',
        'android.permission.VIBRATE',
      ],
      // Expo's template requests this permission, but the app never draws over other apps.
      blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    },
    web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
    plugins: [
      ['expo-splash-screen', { image: './assets/icon.png', imageWidth: 160, backgroundColor: '#2298AC' }],
      'expo-font',
      'expo-asset',
      'expo-secure-store',
      ['expo-notifications', { icon: './assets/notification-icon.png', color: '#2298AC', defaultChannel: 'default' }],
      // The texts all run from left to right, so don't mirror the screens on phones in Arabic or Hebrew.
      ['expo-localization', { supportsRTL: false }],
      'expo-video',
      [
        'expo-audio',
        { microphonePermission: 'Zelmo records sound for the videos that you take of a job.', enableBackgroundPlayback: false },
      ],
      ['expo-camera', { recordAudioAndroid: true }],
      'expo-image-picker',
      ['expo-media-library', { granularPermissions: ['photo'] }],
      'expo-location',
      'expo-local-authentication',
      ...(NEW_RELIC_ANDROID_APP_TOKEN ? ['newrelic-react-native-agent'] : []),
      './scripts/androidProject.js',
    ],
    extra,
  },
};

// JavaScript, because Expo reads a TypeScript config through a compiler API that TypeScript 7 doesn't have.
const { readdirSync } = require('node:fs')
const { join } = require('node:path')
const { version } = require('./package.json')
const permissionTexts = require('./plugins/permissionTexts.json')

/** The build settings of .env.example. The app reads them in src/platform/settings.ts. */
const settings = Object.fromEntries(
  Object.entries(process.env).filter(([name, value]) => name.startsWith('KIVO_') && value),
)

/** A setting as production sees it: the most precise name wins. */
const setting = (name, country) =>
  [...(country ? [`${country}_PROD_`, `${country}_`] : []), 'PROD_', '']
    .map((scope) => settings[`KIVO_${scope}${name}`])
    .find(Boolean)

// Without these the app would look for the local server.
const REQUIRED = [
  'APP_BUNDLE_ID',
  'KEYCLOAK_HOST',
  'GOOGLE_MAPS_ANDROID_API_KEY',
  'API_KIVO_COM_HOST',
  'CLINIC_STRIPE_PUBLISHABLE_KEY',
  'DATO_CONTENT_URL',
  'DATO_API_KEY',
  'AI_EXERCISE_URL',
  'AI_EXERCISE_TOKEN',
  'SHOPIFY_DOMAIN',
  'SHOPIFY_STOREFRONT_TOKEN',
]
const REQUIRED_IN_EACH_COUNTRY = [
  'API_HOST',
  'WEB_HOST',
  'KIVO_COM_HOST',
  'PASSWORD_PREHASH_KEY',
  'ENCRYPTION_PASSWORD_HASH_KEY',
]
const REQUIRED_BY_COUNTRY = {
  BE: ['ALGOLIA_APP_ID', 'ALGOLIA_API_KEY', 'ALGOLIA_HOSPITALS_INDEX', 'CLAIM_STRIPE_PUBLIC_KEY'],
  ES: [
    'ALGOLIA_APP_ID',
    'ALGOLIA_API_KEY',
    'ALGOLIA_DOCTORS_INDEX',
    'ALGOLIA_SPECIALTIES_INDEX',
    'ALGOLIA_CARE_ACTS_INDEX',
    'CARD_CIPHER_IV',
    'MAPBOX_API_KEY',
    'TELECONSULTAS_APP_ANDROID',
    'TELECONSULTAS_APP_IOS',
  ],
  FR: [
    'ALGOLIA_APP_ID',
    'ALGOLIA_API_KEY',
    'ALGOLIA_HEALTH_PROFESSIONAL_INDEX',
    'HELLOSIGN_CLIENT_ID',
    'EYEWEAR_STRIPE_PUBLISHABLE_KEY',
    'EYEWEAR_TRY_AT_HOME_URL',
    'MAPBOX_API_KEY',
    'CONTENTFUL_HOST',
    'CONTENTFUL_BLOG_SPACE',
    'CONTENTFUL_BLOG_ACCESS_TOKEN',
    'CONTENTFUL_HELP_CENTER_SPACE',
    'CONTENTFUL_HELP_CENTER_ACCESS_TOKEN',
    'LIVI_APP_LINK',
    'LIVI_APP_STORE_URL',
    'LIVI_PLAY_STORE_URL',
    ...(setting('CUSTOMER_IO_SITE_ID', 'FR') ? ['CUSTOMER_IO_TRACK_HOST'] : []),
  ],
}

// Xcode and Gradle put the JavaScript into a release by `expo export:embed --dev false`.
const isRelease =
  process.env.RELEASE === '1' ||
  process.env.EAS_BUILD_PROFILE === 'production' ||
  / export:embed .*--dev[ =]false/.test(process.argv.join(' '))

function demandReleaseSettings() {
  const countries = readdirSync(join(__dirname, 'src')).flatMap(
    (folder) => folder.toUpperCase().match(/^..(?=-MOBILE$)/) ?? [],
  )
  const missing = [
    ...REQUIRED.filter((name) => !setting(name)),
    ...countries.flatMap((country) =>
      [...REQUIRED_IN_EACH_COUNTRY, ...(REQUIRED_BY_COUNTRY[country] ?? [])]
        .filter((name) => !setting(name, country))
        .map((name) => `${country}_${name}`),
    ),
  ]
  if (!missing.length) return
  // Expo would bury a thrown error's sentence in a stack trace.
  console.error(
    `A release needs ${missing.map((name) => `KIVO_${name}`).join(', ')}: set them as .env.example shows.`,
  )
  process.exit(1)
}

if (isRelease) demandReleaseSettings()

const bundleId = setting('APP_BUNDLE_ID') ?? 'example.kivo.dev'
const linkHosts = Object.entries(settings).flatMap(([name, host]) =>
  /_(SITE|BRANCH)_LINK_HOST$/.test(name) ? host : [],
)

// The app starts the messenger itself, with the workspace of its country.
const supportChat = Object.keys(settings).some((name) => /_INTERCOM_(IOS|ANDROID)_API_KEY$/.test(name))
  ? [['@intercom/intercom-react-native', { useManualInit: true, intercomRegion: setting('INTERCOM_REGION') }]]
  : []

// For links that were followed before the app was installed. The kit ends the build if it gets no key.
const branchKey = setting('BRANCH_KEY')
const deferredLinks = branchKey ? [['@config-plugins/react-native-branch', { apiKey: branchKey }]] : []

const { SENTRY_ORG, SENTRY_PROJECT } = process.env
const sourceMapUpload =
  SENTRY_ORG && SENTRY_PROJECT
    ? [['@sentry/react-native/expo', { organization: SENTRY_ORG, project: SENTRY_PROJECT }]]
    : []

// iOS asks in the phone's language, and in English where we lack it. Android words its questions itself.
const locales = Object.fromEntries(
  Object.entries(permissionTexts).map(([language, ios]) => [language, { ios }]),
)
const {
  NSCalendarsUsageDescription: calendarPermission,
  NSCameraUsageDescription: cameraPermission,
  NSFaceIDUsageDescription: faceIDPermission,
  NSHealthShareUsageDescription,
  NSLocationWhenInUseUsageDescription: locationWhenInUsePermission,
  NSMicrophoneUsageDescription: microphonePermission,
  NSMotionUsageDescription: motionPermission,
  NSPhotoLibraryAddUsageDescription,
  NSPhotoLibraryUsageDescription: photosPermission,
} = permissionTexts.en

// The stores take each number once: 1.2.3 is build 10203.
const [major, minor, patch] = version.split('.').map(Number)
const build = major * 10_000 + minor * 100 + patch

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Kivo',
  slug: 'kivo',
  version,
  platforms: ['ios', 'android', 'web'],
  scheme: ['kivomobile', 'dorererodode', 'zadizizavedi'],
  icon: './assets/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  locales,
  ios: {
    bundleIdentifier: bundleId,
    buildNumber: String(build),
    infoPlist: {
      // A video session goes on while the member looks something up.
      UIBackgroundModes: ['audio'],
      // The share sheet offers to save a picture, and iOS ends an app that has no reason for it.
      NSPhotoLibraryAddUsageDescription,
      // Which maps and mail apps src/platform may look for.
      LSApplicationQueriesSchemes: [
        'comgooglemaps',
        'message',
        'googlegmail',
        'ms-outlook',
        'ymail',
        'protonmail',
        'readdle-spark',
      ],
    },
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
  },
  android: {
    package: bundleId,
    versionCode: build,
    allowBackup: false,
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON || undefined,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#ffffff' },
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
    // modules/step-recorder counts steps, and the end of a brisk walk is told on the minute.
    permissions: ['android.permission.ACTIVITY_RECOGNITION', 'android.permission.SCHEDULE_EXACT_ALARM'],
    // The template and the libraries ask for these. Take one off the list with the feature that needs it.
    blockedPermissions: [
      'DOWNLOAD_WITHOUT_NOTIFICATION',
      'READ_EXTERNAL_STORAGE',
      'REQUEST_IGNORE_BATTERY_OPTIMIZATIONS',
      'SYSTEM_ALERT_WINDOW',
    ].map((name) => `android.permission.${name}`),
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    './plugins/withTidyManifest',
    // The debug variant's own manifest allows clear text again, for Metro. The text recognition needs SDK 26. Built with Xcode
    // 27, an app without scenes ends at its start.
    [
      'expo-build-properties',
      { android: { usesCleartextTraffic: false, minSdkVersion: 26 }, ios: { enableSceneSupport: true } },
    ],
    ['expo-splash-screen', { image: './assets/logo.png', imageWidth: 96, backgroundColor: '#ffffff' }],
    ['expo-status-bar', { style: 'dark' }],
    ['expo-secure-store', { faceIDPermission }],
    ['expo-local-authentication', { faceIDPermission }],
    ['expo-camera', { cameraPermission, microphonePermission }],
    ['expo-image-picker', { photosPermission, cameraPermission, microphonePermission }],
    ['expo-audio', { microphonePermission, enableBackgroundPlayback: false }],
    // src/platform/notifications.ts opens the channel.
    [
      'expo-notifications',
      {
        icon: './assets/notification-icon.png',
        color: '#5c59f3',
        defaultChannel: 'default',
        // iOS wakes the app for a silent push: src/platform/backgroundPushes.ts.
        enableBackgroundRemoteNotifications: true,
      },
    ],
    ['expo-calendar', { calendarPermission, remindersPermission: false }],
    ['@stripe/stripe-react-native', { merchantIdentifier: setting('MERCHANT_IDENTIFIER') ?? [] }],
    ['opentok-react-native', { cameraPermission, microphonePermission }],
    [
      'expo-location',
      {
        locationWhenInUsePermission,
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
      },
    ],
    ['expo-sensors', { motionPermission }],
    [
      '@kingstinct/react-native-healthkit',
      { NSHealthShareUsageDescription, NSHealthUpdateUsageDescription: false, background: false },
    ],
    // Without any key Android's map would crash the app; with a wrong one it only stays blank.
    ['react-native-maps', { androidGoogleMapsApiKey: setting('GOOGLE_MAPS_ANDROID_API_KEY') ?? 'unset' }],
    'react-native-quick-crypto',
    // Named before the kit's plugin, to run after it. Never take an icon away: a phone that shows it would lose the app.
    './plugins/withAppIcons',
    [
      'expo-quick-actions/icon/plugin',
      {
        BackPain: { image: './assets/app-icons/BackPain.png' },
        MoveBetter: { image: './assets/app-icons/MoveBetter.png' },
      },
    ],
    './plugins/withUploadsOutOfBackups',
    './plugins/withoutHttpCache',
    './plugins/withoutOldLinks',
    ...supportChat,
    ...deferredLinks,
    ...sourceMapUpload,
  ],
  extra: { settings },
}

/*
 * Lets Expo write the Android and iOS projects in a temporary copy, then tests the files against
 * patterns. Each rule is a file, a pattern and a reason, and the reason becomes the message when
 * the pattern doesn't match. The fixed rules are joined by others made from the permissions found
 * in the written `Info.plist`, so the projects must be written before the rules are complete.
 */
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { runNode } from './runNode.mjs'
import { EXPO } from './setUp.mjs'

const MANIFEST = 'android/app/src/main/AndroidManifest.xml'
const INFO = 'ios/Kivo/Info.plist'
/**
 * A pattern that begins with `^(?![^]*` promises that something is absent, and the others that
 * something is there. A file that wasn't written reads as empty text: it breaks the second kind
 * but passes the first, so a file should have at least one pattern that looks for something
 * present.
 */
const PROMISES = [
  [
    'android/app/src/main/java/sample/example/MainActivity.kt',
    /LAUNCHED_FROM_HISTORY/,
    'an old link or push must not open its page again',
  ],
  [MANIFEST, /android:allowBackup="false"/, 'Android backup must be off'],
  [MANIFEST, /android:usesCleartextTraffic="false"/, 'Android must refuse clear-text traffic'],
  [INFO, /NSAllowsArbitraryLoads<\/key>\s*<false\/>/, 'iOS must refuse clear-text traffic'],
  ['ios/Kivo/AppDelegate.swift', /diskCapacity: 0/, 'iOS must keep no answers on the disk'],
  [
    'android/app/src/main/res/values/styles.xml',
    /windowLightStatusBar">true/,
    'the status bar must show on white',
  ],
  [MANIFEST, /permission\.ACTIVITY_RECOGNITION"/, 'Android must ask before it counts steps'],
  ['ios/Kivo/Kivo.entitlements', /com\.apple\.developer\.healthkit</, 'iOS must let the app read steps'],
  [INFO, /NSMotionUsageDescription/, 'iOS ends the app at a brisk walk without its reason'],
  [MANIFEST, /"\.IconDefault" android:enabled="true"/, 'the app must stand in the launcher'],
  [MANIFEST, /"\.IconMoveBetter" android:enabled="false"/, 'earned icons must wait to be chosen'],
  [MANIFEST, /messaging\.default_notification_icon/, 'pushes must have an icon'],
  [MANIFEST, /default_notification_channel_id" android:value="default"/, 'pushes must have a channel'],
  ['android/app/build.gradle', /com\.google\.gms\.google-services/, 'Android must get pushes'],
  ['android/app/build.gradle', /sentry\.gradle/, 'the source maps must be uploaded'],
  [MANIFEST, /android:host="sample\.example"/, 'links must open the app'],
  ['ios/Kivo/Kivo.entitlements', /applinks:sample\.example/, 'links must open the app'],
  [INFO, /EXExpoAppSceneDelegate</, 'iOS 27 ends an app without scenes at its start'],
  [INFO, /remote-notification</, 'iOS must wake the app for a push'],
  [INFO, /UIBackgroundModes<\/key>[^]*?<string>audio</, 'a video session must outlast a look at another app'],
  [INFO, /NSPhotoLibraryAddUsageDescription/, 'iOS ends the app when the member saves a picture'],
  [INFO, /^(?![^]*UIInterfaceOrientationLandscape)/, 'sideways, parts of some screens are out of reach'],
  [MANIFEST, /android:screenOrientation="portrait"/, 'sideways, parts of some screens are out of reach'],
  [
    MANIFEST,
    /configChanges="[^"]*\|fontScale\b[^"]*\|density\b/,
    'larger letters must not cost what is typed',
  ],
  [MANIFEST, /^(?![^]*taskAffinity="")/, 'after a payment, the bank’s page must lead back to the app'],
  [MANIFEST, /permission\.SCHEDULE_EXACT_ALARM"/, 'a brisk walk must end on the minute'],
  [
    MANIFEST,
    /WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="28"/,
    'Android 8 and 9 let nobody take a photo without it',
  ],
  [
    MANIFEST,
    /^(?![^]*REQUEST_IGNORE_BATTERY_OPTIMIZATIONS"\/)/,
    'Google Play refuses who asks to be freed from battery saving',
  ],
  [MANIFEST, /StripeFileProvider"[^>]*cardfiles"/, 'a web page could take no photo'],
  [MANIFEST, /io\.branch\.sdk\.BranchKey"/, 'Android must know the link followed before the installation'],
  [INFO, /branch_key</, 'iOS must know the link followed before the installation'],
  [MANIFEST, /io\.intercom\.android\.sdk\.server\.region/, 'the support chat must know its region'],
]

/** Whatever iOS may ask for, also in a kit's own words, it asks in each of the app's languages. */
const permissionPromises = (info) =>
  (info.match(/NS\w+UsageDescription/g) ?? []).flatMap((key) =>
    ['en', 'es', 'fr', 'nl'].map((language) => [
      `ios/Kivo/Supporting/${language}.lproj/InfoPlist.strings`,
      new RegExp(`${key}"? = ".+"`),
      `${key} needs a text in plugins/permissionTexts.json`,
    ]),
  )

/** A release with every setting set: part of the native set-up is only written then. */
function releaseSettings(folder) {
  // Takes the names before an equals sign at the start of a line, so `API_URL=x` gives `API_URL`,
  // and a line that starts with `#` gives nothing.
  const names = readFileSync('.env.example', 'utf8').match(/^\w+(?==)/gm)
  // Lies inside the copy, so it goes away with it.
  const googleServices = join(folder, 'google-services.json')
  writeFileSync(googleServices, '{}')
  // The later keys must stay below the spread, as they replace the sample text where a setting
  // needs a value of a certain kind. The sample is the same host that the link patterns in
  // `PROMISES` look for.
  return {
    ...Object.fromEntries(names.map((name) => [name, 'sample.example'])),
    KIVO_INTERCOM_REGION: 'EU',
    GOOGLE_SERVICES_JSON: googleServices,
    RELEASE: '1',
  }
}

/** Writes both native projects in a copy, since `expo prebuild` changes package.json, and reads them back. */
export async function checkNativeProjects(env) {
  const copy = mkdtempSync(join(tmpdir(), 'kivo-'))
  try {
    // These are real copies, so what `expo prebuild` writes to `package.json` stays in the
    // temporary folder. A new file that the config reads has to be added here or to the links
    // below.
    for (const path of ['package.json', 'app.config.js', 'assets', 'plugins'])
      cpSync(path, join(copy, path), { recursive: true })
    // Links spare the copying of large folders. A junction is the kind of link Windows allows
    // without special rights; it needs an absolute target, hence `resolve`. Whatever writes
    // through a link changes the real folder.
    for (const path of ['node_modules', 'src']) symlinkSync(resolve(path), join(copy, path), 'junction')
    // The release settings come last, so they win over settings of the same name in `env`.
    const result = await runNode([EXPO, 'prebuild', '--no-install', '--platform', 'all'], {
      cwd: copy,
      env: { ...env, ...releaseSettings(copy) },
    })
    // Without finished projects nearly every rule would fail, so the tool's own output is given
    // instead.
    if (!result.ok) return result
    const read = (file) => (existsSync(join(copy, file)) ? readFileSync(join(copy, file), 'utf8') : '')
    // Each permission found in `Info.plist` adds four rules, one for each language: three
    // permissions would add twelve. A permission that a kit brings in therefore needs its texts
    // before this passes.
    const broken = [...PROMISES, ...permissionPromises(read(INFO))]
      .filter(([file, pattern]) => !pattern.test(read(file)))
      .map(([file, , rule]) => `${file}: ${rule}`)
    return { ok: !broken.length, output: broken.join('\n') }
  } finally {
    // Removing the copy takes away the links themselves, not the folders they point to.
    rmSync(copy, { recursive: true, force: true })
  }
}

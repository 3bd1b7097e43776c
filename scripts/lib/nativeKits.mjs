// What can be known of the native kits without Xcode or Gradle.
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { runNode } from './runNode.mjs'

const CODEGEN = 'node_modules/react-native/scripts/generate-codegen-artifacts.js'

/**
 * A tool that fails throws here, so the check ends with an exception and not with a list of
 * faults.
 */
async function run(args, env) {
  const { ok, output } = await runNode(args, { env })
  if (!ok) throw new Error(output)
  return output
}

async function autolinking(env, ...args) {
  const output = await run(['node_modules/expo/bin/autolinking', ...args, '--json'], env)
  // Other lines may come before the answer, so the first line that starts with a brace is taken.
  // The JSON must stand on that one line.
  return JSON.parse(output.match(/^\{.*/m)[0])
}

/**
 * Reads whole files into memory, with `folder` in front of each path so that a message can name
 * the file.
 */
const sourcesIn = (folder, ending) =>
  readdirSync(folder, { recursive: true })
    .filter((path) => path.endsWith(ending))
    .map((path) => ({ path: join(folder, path), text: readFileSync(join(folder, path), 'utf8') }))

/** The generated code asks each of these classes for its module at the start, and logs an error if it has none. */
function emptyProviders(generated) {
  const [{ text }] = sourcesIn(generated, 'RCTModuleProviders.mm')
  // Each entry looks like `@"Name": @"Provider", // kit`. The class comes from the second string
  // and the kit from the comment, which tells whose sources to search.
  return [...text.matchAll(/@"\w+": @"(\w+)", \/\/ (\S+)/g)].flatMap(([, provider, kit]) => {
    const implementation = new RegExp(`@implementation ${provider}\\b(?:(?!@end)[^])*getTurboModule`)
    const isImplemented = sourcesIn(`node_modules/${kit}`, '.mm').some(({ text }) =>
      implementation.test(text),
    )
    return isImplemented
      ? []
      : `${kit} names the iOS module provider ${provider}, which has no getTurboModule`
  })
}

/** React Native's base class is Kotlin now, and Kotlin no longer reads its getter as a property. */
const staleKotlin = ({ dependencies }) =>
  Object.values(dependencies)
    .flatMap(({ platforms }) =>
      platforms.android?.sourceDir ? sourcesIn(platforms.android.sourceDir, '.kt') : [],
    )
    .filter(({ text }) => /:\s*ReactContextBaseJavaModule\(/.test(text))
    .filter(({ text }) => /(?<![.\w])currentActivity\b/.test(text) && !/va[lr] currentActivity\b/.test(text))
    .map(({ path }) => `${path} reads a bare currentActivity, which doesn't compile`)

/**
 * A module that isn't named here must be linked on both platforms. `step-recorder` is skipped when
 * the platform is `apple`, since its entry says `android`.
 */
const ONLY_ON = {
  'wallet-pass': 'apple',
  'app-icon': 'android',
  'ongoing-call': 'android',
  'step-recorder': 'android',
}

/** Tells the attribution service of every link, with the password tokens. modules/install-link stands in for it. */
const TELLTALE = '@config-plugins/react-native-branch'

/** What scripts/mend-packages.mjs has changed in a kit, which a new version may lack. */
const MENDED = [
  [
    'expo-audio/android/src/main/java/expo/modules/audio/AudioPlayer.kt',
    /setHandleAudioBecomingNoisy\(true\)/,
    'a sound would go on from the loudspeaker once the headphones are off',
  ],
  [
    'expo-video/android/src/main/java/expo/modules/video/player/VideoPlayer.kt',
    /setHandleAudioBecomingNoisy\(true\)/,
    'a film would go on from the loudspeaker once the headphones are off',
  ],
  [
    'expo/android/src/main/java/expo/modules/fetch/NativeResponse.kt',
    /if \(error == null\) this@NativeResponse/,
    'half a document would pass for a whole one',
  ],
  [
    'expo/android/src/main/java/expo/modules/fetch/ExpoFetchModule.kt',
    /BODY_COMPLETED, ResponseState\.ERROR_RECEIVED/,
    'whoever reads an answer that broke off would wait for ever',
  ],
  [
    'expo/ios/Fetch/NativeResponse.swift',
    /let reached = state[^]*\$0\(reached\)/,
    'an iPhone would wait in vain for an answer that has come',
  ],
  [
    '@segment/analytics-react-native/android/src/main/java/com/segmentanalyticsreactnative/AnalyticsReactNativeModule.kt',
    /^(?![^]*EventListener\(this\))/,
    'links with password tokens would be written into the log',
  ],
  [
    '@stripe/stripe-react-native/android/src/main/java/com/reactnativestripesdk/StripeSdkModule.kt',
    /^(?![^]*launch \{\s+val \w+ = stripe\.retrieve)/,
    'the app would end when it asks after a payment without a network',
  ],
  [
    'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    /getMediaPlaybackRequiresUserGesture\(\)\) \{\s+request\.deny\(\);\s+return;/,
    'every page could use the camera',
  ],
  [
    'opentok-react-native/android/src/main/java/com/opentokreactnative/OpentokReactNativeModule.java',
    /\(\) -> publish\(sessionId, publisherId\)/,
    'a member could be in a call unseen and unheard',
  ],
  [
    'opentok-react-native/ios/OpentokReactNative.swift',
    /self\.publish\(sessionId, publisherId: publisherId\)/,
    'a member could be in a call unseen and unheard on an iPhone',
  ],
  [
    'expo-image-manipulator/android/src/main/java/expo/modules/imagemanipulator/ImageManipulatorModule.kt',
    /PorterDuff\.Mode\.DST_OVER/,
    'a paper without a background of its own would turn black',
  ],
  [
    'expo-document-picker/android/src/main/java/expo/modules/documentpicker/DocumentPickerModule.kt',
    /Thread \{[^]*\}\.start\(\)/,
    'the app would stand still while a paper comes from a cloud',
  ],
  [
    'react-native-pdf/android/src/main/java/org/wonday/pdf/PdfView.java',
    /if \(scale <= 0\) return;/,
    'a paper would vanish at the first pinch',
  ],
  ...['expo-audio', 'expo-video', 'expo-image-manipulator', 'expo-document-picker'].map((kit) => [
    `${kit}/expo-module.config.json`,
    /^(?![^]*"publication")/,
    'Android would take the kit as it ships',
  ]),
]
/**
 * A kit is in order when its pattern matches. Patterns that begin with `^(?![^]*` turn this round:
 * they match only while the text is nowhere in the file, so `"publication"` must be gone from the
 * four module configs. A path that no longer exists makes the read throw, so a kit that moves or
 * drops a file needs its entry changed.
 */
const unmended = () =>
  MENDED.filter(([path, pattern]) => !pattern.test(readFileSync(`node_modules/${path}`, 'utf8'))).map(
    ([path, , harm]) => `${path}: ${harm}`,
  )

/** The app stops at its start when one of our own modules isn't linked. */
async function wronglyLinked(env, platform) {
  // The names are compared with `packageName`, so a folder in `modules/` must be called the same
  // as its package.
  const { modules } = await autolinking(env, 'resolve', '--platform', platform)
  const isLinked = (name) => modules.some(({ packageName }) => packageName === name)
  const unlinked = readdirSync('modules')
    .filter((name) => (ONLY_ON[name] ?? platform) === platform && !isLinked(name))
    .map((name) => `modules/${name} isn't linked for ${platform}`)
  // Here being linked is the fault, the reverse of the rule for our own modules.
  return isLinked(TELLTALE) ? [...unlinked, `${TELLTALE} may not be linked for ${platform}`] : unlinked
}

/**
 * Gathers what is wrong from several independent checks and gives it all at once, one fault to a
 * line. Each check returns a list of messages, empty when it finds nothing, so a new one only has
 * to be spread into `faults`.
 */
export async function checkNativeKits(env) {
  // The generated code goes to a temporary folder, so the project's own folders aren't written to.
  const generated = mkdtempSync(join(tmpdir(), 'kivo-'))
  try {
    // The three tools don't need each other's results, so they run side by side. The third gives
    // nothing to keep here, but it must have finished before `emptyProviders` reads its files.
    const [{ duplicates }, android] = await Promise.all([
      autolinking(env, 'verify'),
      autolinking(env, 'react-native-config', '--platform', 'android'),
      run([CODEGEN, '--path', '.', '--targetPlatform', 'all', '--outputPath', generated], env),
    ])
    const faults = [
      ...duplicates.map(({ name }) => `${name} is installed twice, and a phone can link only one`),
      ...emptyProviders(generated),
      ...staleKotlin(android),
      ...unmended(),
      ...(await wronglyLinked(env, 'apple')),
      ...(await wronglyLinked(env, 'android')),
    ]
    return { ok: !faults.length, output: faults.join('\n') }
  } finally {
    // This also runs when a tool has thrown, so no generated code is left behind.
    rmSync(generated, { recursive: true, force: true })
  }
}

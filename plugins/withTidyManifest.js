const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

const STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE'
const isRemoved = ({ $ }) => $['tools:node'] === 'remove'

/**
 * Settles what the kits' own plugins leave at odds in Android's manifest. Name this before them, to run after them.
 */
module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    const { manifest } = config.modResults

    // One of them asks again for what blockedPermissions has taken off.
    const asked = manifest['uses-permission']
    const blocked = asked.filter(isRemoved).map(({ $ }) => $['android:name'])
    const allowed = new Map(asked.filter((one) => !isRemoved(one)).map((one) => [one.$['android:name'], one]))
    blocked.forEach((name) => allowed.delete(name))
    // Only Android 8 and 9 demand this one, of an app that takes a photo.
    allowed.set(STORAGE, {
      $: { 'android:name': STORAGE, 'android:maxSdkVersion': '28', 'tools:replace': 'android:maxSdkVersion' },
    })
    manifest['uses-permission'] = [...asked.filter(isRemoved), ...allowed.values()]

    // Android begins the screens anew where the app doesn't follow a change by itself. Whoever makes the letters, or
    // all that is shown, larger in the middle of a form would lose what they have typed and photographed.
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults)
    activity.$['android:configChanges'] += '|fontScale|fontWeightAdjustment|density'

    // The card kit's files have the same address as the web view's, and Android would keep whichever comes first.
    const [application] = manifest.application
    application.provider = [
      {
        $: {
          'android:name': 'com.reactnativestripesdk.StripeFileProvider',
          'android:authorities': '${applicationId}.cardfiles',
          'tools:replace': 'android:authorities',
        },
      },
    ]
    return config
  })

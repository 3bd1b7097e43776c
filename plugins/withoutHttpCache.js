// Both systems keep the server's answers on the disk, in the clear and past a sign-out. The app saves its own, encrypted.
const { withAppDelegate, withMainApplication } = require('expo/config-plugins')

const insertAbove = (anchor, line) => (mod) => {
  const { contents } = mod.modResults
  if (contents.includes(line)) return mod
  if (!contents.includes(anchor)) throw new Error('The native template has changed: answers would be cached')
  mod.modResults.contents = contents.replace(anchor, `${line}\n    ${anchor}`)
  return mod
}

const ios = insertAbove(
  'let delegate = ReactNativeDelegate()',
  'URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)',
)

// A builder that is given no context has no cache.
const PROVIDER = 'com.facebook.react.modules.network.OkHttpClientProvider'
const android = insertAbove(
  'loadReactNative(this)',
  `${PROVIDER}.setOkHttpClientFactory { ${PROVIDER}.createClientBuilder().build() }`,
)

module.exports = (config) => withMainApplication(withAppDelegate(config, ios), android)

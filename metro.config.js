const { createHash } = require('node:crypto')
const { getDefaultConfig } = require('expo/metro-config')
const { version } = require('./package.json')
const { withWebBundle } = require('./scripts/metro/bundleWeb')
const { LIST_KIT } = require('./scripts/metro/readStart')
const { withLocalServer } = require('./scripts/metro/localServer')

const config = getDefaultConfig(__dirname)

// The browser's copy of the settings is compiled into a module, which Metro would keep after they change.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('KIVO_'))
config.cacheVersion = createHash('sha1')
  .update(JSON.stringify([version, settings.sort()]))
  .digest('hex')

const root = __dirname.replace(/[^\w/]/g, '\\$&')
config.resolver.blockList.push(new RegExp(`^${root}[\\\\/](dist|\\.cache)([\\\\/]|$)`))

config.resolver.assetExts.push('wasm')

const NO_STREAMS = require.resolve('./scripts/metro/noStreams')

/** Parts of packages that nothing of ours calls: who names them, and how. */
const UNUSED = [
  // zod's messages in fifty languages weigh 40 kB, and none of them is shown.
  [/[\\/]zod[\\/]/, /^\.\.\/locales\/index\./],
  // Error reports could film a page, ask the member for their opinion, and measure how busy the phone is.
  [/[\\/]@sentry/, /^@sentry-internal\/(replay|feedback)/],
  [/[\\/]@sentry[\\/]browser[\\/]/, /^\.\/feedback(As|S)ync\.js$/],
  [/[\\/]@sentry[\\/]react-native[\\/]/, /\/(feedback|profiling)\/|\/replay\/(browserReplay|CustomMask)$/],
  // They could measure how a web page loads.
  [/[\\/]@sentry[\\/]browser[\\/]/, /^\.\/tracing\/browserTracingIntegration\.js$/],
  [/[\\/]browser-utils[\\/]/, /^\.\/metrics\/(browserMetrics|elementTiming|inp)\.js$/],
  // They could also watch a server's AI services, and the routers of websites.
  [
    /[\\/]@sentry[\\/]core[\\/]/,
    /^\.\/(tracing\/(anthropic-ai|google-genai|langchain|langgraph|openai|vercel-ai)|integrations\/mcp-server)\/index/,
  ],
  [/[\\/]@sentry[\\/]react[\\/]/, /^\.\/(react|tanstack)router/],
  // They could measure how a browser spends its time, and watch a database that we don't have.
  [/[\\/]@sentry[\\/]browser[\\/]/, /^\.\/profiling\//],
  [/[\\/]@sentry[\\/]core[\\/]/, /^\.\/integrations\/supabase/],
  // Ready-made ways for a view to come, go and move, and for a page to follow the finger. `MotionView` has its own.
  [/[\\/]layoutReanimation[\\/]/, /^\.\/default(Animations|Transitions)$/],
  [
    /[\\/]react-native-reanimated[\\/]src[\\/]index/,
    /^\.\/(jestUtils|screenTransition|component\/PerformanceMonitor)$/,
  ],
  // Only a page that is typed on needs room for the keyboard: we have no chat list and no toolbar of the kit's.
  [/[\\/]react-native-keyboard-controller[\\/]/, /^\.\/(views|Keyboard(ChatScrollView|StickyView|Toolbar))$/],
  // The video kit and the analytics take random identifiers alone. React no longer looks at the types of properties.
  [/[\\/](react-native-)?uuid[\\/]dist[\\/]index/, /^\.\/v[13567]/],
  [/[\\/]deprecated-react-native-prop-types[\\/]/, /^\.\/Deprecated/],
  // What remains of older versions only says so.
  [/[\\/]expo-(calendar|file-system)[\\/]/, /^\.\/legacyWarnings$/],
  // Content comes without a map of where it was written, and its addresses are plain.
  [/[\\/]contentful[\\/]/, /^@contentful\/content-source-maps$/],
  [/[\\/]side-channel/, /^object-inspect$/],
  // We join pages and photos, which are JPEGs by then. We fill in no form, and write no text that needs a font.
  [/[\\/]pdf-lib[\\/]/, /^(@pdf-lib\/upng|\.\/form\/PDFForm)$/],
  [/[\\/]standard-fonts[\\/]/, /^\.\/(Courier|Helvetica|Symbol|Times|ZapfDingbats)\b.*\.json$/],
  // We take payments by card, and run no marketplace.
  [
    /[\\/]stripe-react-native[\\/]src[\\/]index/,
    /^\.\/(connect\/(ConnectComponentsProvider|Components)|components\/CustomerSheet|hooks\/useOnramp)/,
  ],
  // Files come whole, and not as a stream of records.
  [/[\\/]react-native-blob-util[\\/]/, /oboe-browser/],
  // We encrypt, and neither sign nor read a token.
  [/[\\/]jose[\\/]/, /^\.\/(jws|jwt|jwks)\//],
  // We check no certificate, and no other side has keys of these kinds.
  [
    /[\\/]react-native-quick-crypto[\\/]/,
    /^\.{1,2}\/(mlkem|mldsa|dsa|diffie-hellman|prime|x509certificate)$/,
  ],
  // We never search a text for phone numbers.
  [
    /[\\/]libphonenumber-js[\\/](max|core)[\\/]/,
    /\/(PhoneNumberMatcher|(find|search)(Phone)?Numbers(InText)?)\.js$/,
  ],
  // The monitoring could also switch features on and off.
  [/[\\/]@datadog[\\/]/, /^\.\/flags\//],
]

config.resolver.resolveRequest = (context, name, platform) => {
  if (UNUSED.some(([by, part]) => part.test(name) && by.test(context.originModulePath)))
    return { type: 'empty' }
  // Metro would take the file for browsers of long ago, which is twice as large.
  if (name === 'liquidjs')
    return context.resolveRequest(context, 'liquidjs/dist/liquid.browser.mjs', platform)
  if (name === 'readable-stream' && /[\\/]react-native-quick-crypto[\\/]/.test(context.originModulePath))
    return { type: 'sourceFile', filePath: NO_STREAMS }
  // Only iPhones have such records.
  if (platform === 'android' && name === '@kingstinct/react-native-healthkit') return { type: 'empty' }
  // Only a development build compares the versions of the animation's two packages.
  if (!context.dev && name.endsWith('/validate-worklets-version')) return { type: 'empty' }
  if (platform === 'web') {
    // `Animated` names two lists that weigh 15 kB, and we animate neither.
    if (/[\\/]Animated(Flat|Section)List$/.test(name)) return { type: 'empty' }
    if (name === '@shopify/flash-list') return { type: 'sourceFile', filePath: LIST_KIT }
  }
  return context.resolveRequest(context, name, platform)
}

config.serializer.customSerializer = withWebBundle(config.serializer.customSerializer)
config.server.enhanceMiddleware = withLocalServer

module.exports = config

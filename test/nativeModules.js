// Stand-ins for native code, which doesn't exist under Jest.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const box = (width, height) => () => ({ x: 0, y: 0, width, height })
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(400, 900),
    measureFirstChildLayout: box(400, 900),
    measureItemLayout: box(400, 100),
  }
})
jest.mock('react-native/src/private/devsupport/devmenu/specs/NativeDevMenu', () => ({
  __esModule: true,
  default: {},
}))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))
jest.mock('react-native-nitro-modules', () => ({
  NitroModules: {
    createHybridObject() {
      throw new Error('no native code in tests')
    },
  },
}))
jest.mock('react-native-quick-crypto', () => ({
  install() {
    globalThis.crypto ??= require('node:crypto').webcrypto
  },
}))
jest.mock('expo-secure-store', () => {
  const kept = new Map()
  const getItem = (key) => kept.get(key) ?? null
  const setItem = (key, value) => void kept.set(key, value)
  return {
    kept,
    getItem,
    setItem,
    getItemAsync: async (key) => getItem(key),
    setItemAsync: async (key, value) => setItem(key, value),
    deleteItemAsync: async (key) => void kept.delete(key),
  }
})
globalThis.expo.modules.FormerMember = { forget: jest.fn(async () => {}) }
// A test reads a card by calling the component's `onBlocks`.
jest.mock('../src/platform/TextCamera', () => ({ TextCamera: jest.fn(() => null), readPicture: jest.fn() }))
// A test tells where the eyes are by calling the component's `onEyes`.
jest.mock('../src/platform/EyeCamera', () => ({ EyeCamera: jest.fn(() => null) }))
// A test reads a barcode by calling the component's `onBarcode`.
jest.mock('../src/platform/BarcodeCamera', () => ({
  BarcodeCamera: jest.fn(() => null),
  readsWithCamera: true,
}))
// A test plays the film through the component's events.
jest.mock('../src/platform/videoPlayer', () => {
  const film = { position: jest.fn(() => 0), play: jest.fn(), pause: jest.fn(), seek: jest.fn() }
  const BareVideo = jest.fn(({ ref }) => {
    require('react').useImperativeHandle(ref, () => film)
    return null
  })
  return { film, BareVideo }
})
jest.mock('../src/platform/privacyCover', () => {
  const listeners = new Set()
  return {
    leaveApp: () => listeners.forEach((listener) => listener()),
    privacyCover: {
      setEnabled: jest.fn(),
      hide: jest.fn(),
      setAlertsHidden() {},
      addListener(_event, listener) {
        listeners.add(listener)
        return { remove: () => listeners.delete(listener) }
      },
    },
  }
})
// A phone that lets the app read its steps. A test sets what it answers, and signals a change by calling the listener.
jest.mock('../src/platform/stepCounter', () => ({
  stepCounter: {
    keepsHistory: true,
    isStepCountSensorSupported: jest.fn(async () => true),
    authorizationStatus: jest.fn(async () => 'granted'),
    requestAuthorization: jest.fn(async () => 'granted'),
    getStepCountFrom: jest.fn(async () => 6240),
    detectStepCountChange: jest.fn(() => ({ remove() {} })),
  },
}))
jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2, IRIS: 3 },
  supportedAuthenticationTypesAsync: jest.fn(async () => []),
  SecurityLevel: { NONE: 0, SECRET: 1 },
  getEnrolledLevelAsync: jest.fn(async () => 1),
  isEnrolledAsync: jest.fn(async () => false),
  authenticateAsync: jest.fn(async () => ({ success: false })),
}))
jest.mock('@stripe/stripe-react-native', () => ({
  initStripe: jest.fn(async () => {}),
  initPaymentSheet: jest.fn(async () => ({})),
  presentPaymentSheet: jest.fn(async () => ({ error: { code: 'Canceled', message: 'Closed' } })),
  resetPaymentSheetCustomer: jest.fn(async () => {}),
  confirmPayment: jest.fn(async () => ({ error: { code: 'Canceled', message: 'Closed' } })),
  retrievePaymentIntent: jest.fn(async () => ({ paymentIntent: { status: 'RequiresPaymentMethod' } })),
  retrieveSetupIntent: jest.fn(async () => ({ setupIntent: { status: 'RequiresPaymentMethod' } })),
  handleURLCallback: jest.fn(async () => false),
}))
jest.mock('expo-calendar', () => ({
  EntityTypes: { EVENT: 'event' },
  requestCalendarPermissions: jest.fn(async () => ({ granted: true })),
  getCalendars: jest.fn(async () => []),
  ExpoCalendar: { get: jest.fn() },
}))
// Each sound begins and never ends. A test that needs more plays its sounds through `audioPlayer.load`.
jest.mock('expo-audio', () => ({
  setAudioModeAsync: jest.fn(async () => {}),
  createAudioPlayer() {
    let tell = () => {}
    return {
      isLoaded: true,
      duration: 60,
      currentTime: 0,
      addListener: (_event, listener) => ((tell = listener), { remove: () => (tell = () => {}) }),
      play: () => tell({ playing: true }),
      pause() {},
      seekTo: async () => {},
      release() {},
    }
  },
}))
jest.mock('react-native-volume-manager', () => ({
  getVolume: jest.fn(async () => ({ volume: 0.5 })),
  setVolume: jest.fn(async () => {}),
}))
jest.mock('expo-store-review', () => ({ requestReview: jest.fn(async () => {}) }))
jest.mock('expo-notifications', () => require('./notificationKit'))
jest.mock('expo-task-manager', () => require('./notificationKit'))
jest.mock('expo-location', () => {
  const refused = async () => ({ granted: false, canAskAgain: true })
  return { getForegroundPermissionsAsync: refused, requestForegroundPermissionsAsync: refused }
})
jest.mock('react-native-maps', () => {
  const { View } = require('react-native')
  return { __esModule: true, default: View, Marker: View, Circle: View }
})
jest.mock('react-native-pdf', () => ({ __esModule: true, default: () => null }))
jest.mock('react-native-webview', () => ({ __esModule: true, default: () => null }))
jest.mock('react-native-date-picker', () => ({ __esModule: true, default: () => null }))
// Both kits would reach for Node's own network; through `fetch` they meet the local server.
jest.mock('contentful', () => ({
  createClient: (options) =>
    jest.requireActual('contentful').createClient({
      ...options,
      async adapter(config) {
        const query = config.paramsSerializer.serialize(config.params)
        const response = await fetch(`${config.url}?${query}`, { headers: { ...config.headers } })
        if (!response.ok) throw new Error(`The content service answered ${response.status}`)
        return { config, status: response.status, data: await response.json() }
      },
    }),
}))
jest.mock('algoliasearch/lite', () => ({
  liteClient: (appId, apiKey, options) =>
    jest.requireActual('algoliasearch/lite').liteClient(appId, apiKey, {
      ...options,
      requester: {
        async send({ url, method, headers, data }) {
          const response = await fetch(url, { method, headers, body: data })
          return { status: response.status, content: await response.text(), isTimedOut: false }
        },
      },
    }),
}))
// Tests have no port to connect to: the client stays as it is without a network.
jest.mock('../src/platform/liveChannels', () => ({
  ...jest.requireActual('../src/platform/liveChannels'),
  connectLive: () => new Promise(() => {}),
}))
// A test finds the three views by these names, and plays the call through their `eventHandlers`.
jest.mock('opentok-react-native', () => ({
  OTSession: 'OTSession',
  OTPublisher: 'OTPublisher',
  OTSubscriber: 'OTSubscriber',
}))

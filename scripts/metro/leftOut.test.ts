import { execFileSync } from 'node:child_process'

// In Node, what the bundler leaves out can be taken away from a real package.
const withoutIt = `
  const { resolver } = require('./metro.config')
  const Module = require('node:module')
  const load = Module._load
  Module._load = (name, parent, ...rest) => {
    const context = { originModulePath: parent?.filename ?? '', resolveRequest: () => ({}) }
    const { type, filePath } = resolver.resolveRequest(context, name, 'ios')
    return type === 'empty' ? {} : load(filePath ?? name, parent, ...rest)
  }
`
const run = (code: string) => execFileSync('node', ['-e', withoutIt + code], { encoding: 'utf8' })

const startKit = (kit: string, use: string) =>
  execFileSync(
    'node',
    [
      '-e',
      `require('./test/startKit')('${kit}').then((kit) => console.log(${use})).catch(console.log).finally(process.exit)`,
    ],
    { encoding: 'utf8' },
  )

test.each([
  [
    '@sentry/react-native',
    `kit.init({ dsn: 'https://key@host/1', tracesSampleRate: 1 }) ?? kit.captureException(new Error())`,
    /^[\da-f]{32}$/m,
  ],
  [
    'opentok-react-native',
    'new kit.OTPublisher({ eventHandlers: {} }).state.publisherId',
    /^[\da-f]{8}-[\da-f-]{27}$/m,
  ],
  ['@segment/analytics-react-native', `typeof kit.createClient({ writeKey: 'key' }).track`, /^function$/m],
  ['react-native-reanimated', 'kit.default.View && typeof kit.cubicBezier', /^function$/m],
  [
    'react-native-keyboard-controller',
    'Boolean(kit.KeyboardAwareScrollView && kit.KeyboardAvoidingView)',
    /^true$/m,
  ],
])('%s starts on phones without what the bundler leaves out', (kit, use, answer) =>
  expect(startKit(kit, use)).toMatch(answer),
)

// The library's own bundle is whole.
const joinForm = `
  const { PDFDocument: Whole } = require('pdf-lib/dist/pdf-lib.min.js')
  const { default: Ours } = require('pdf-lib/cjs/api/PDFDocument')
  async function makeForm() {
    const pdf = await Whole.create()
    const page = pdf.addPage()
    pdf.getForm().createTextField('name').addToPage(page)
    return pdf.save()
  }
  async function copy(Kit, bytes) {
    const pdf = await Kit.create({ updateMetadata: false })
    for (const page of await pdf.copyPages(await Kit.load(bytes), [0])) pdf.addPage(page)
    return Buffer.from(await pdf.save())
  }
  makeForm().then(async (form) => console.log((await copy(Ours, form)).equals(await copy(Whole, form))))
`

test('a page with form fields is joined as by the whole library', () =>
  expect(run(joinForm)).toContain('true'))

const hashWithPhone = `
  const native = { createHash() {}, update() {}, digest: () => new Uint8Array([42]).buffer }
  const phone = {
    'react-native': { Platform: { constants: { reactNativeVersion: {} } } },
    'react-native-nitro-modules': { NitroModules: { createHybridObject: () => native } },
    'react-native-quick-base64': {},
  }
  const loadPart = Module._load
  Module._load = (name, ...rest) => phone[name] ?? loadPart(name, ...rest)
  const { subtle } = require('react-native-quick-crypto')
  subtle.digest('SHA-256', new Uint8Array(1)).then((hash) => console.log(new Uint8Array(hash)))
`

test('the encryption of phones starts and hashes without streams', () =>
  expect(run(hashWithPhone)).toContain('[ 42 ]'))

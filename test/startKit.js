const { build } = require('esbuild')
const { resolver } = require('../metro.config')

/** Stands in for the phone: whatever is read from it, called or built gives the like again. */
function makePhone() {
  const phone = new Proxy(function () {}, {
    get: (known, name) => (known[name] ??= name === Symbol.toPrimitive ? () => '' : makePhone()),
    getPrototypeOf: () => phone,
    apply: makePhone,
    construct: makePhone,
  })
  return phone
}

const NATIVE = /^(react-native|react-native-worklets|expo|expo-modules-core)(\/|$)/

const asForAndroid = {
  name: 'as for Android',
  setup({ onResolve, onLoad }) {
    onResolve({ filter: /./ }, ({ path, importer }) => {
      const context = { originModulePath: importer, resolveRequest: () => ({}) }
      const { type } = resolver.resolveRequest(context, path, 'android')
      if (type === 'empty') return { path, namespace: 'left-out' }
      if (NATIVE.test(path)) return { path, namespace: 'phone' }
    })
    onLoad({ filter: /./, namespace: 'left-out' }, () => ({ contents: '' }))
    onLoad({ filter: /./, namespace: 'phone' }, () => ({ contents: 'module.exports = phone' }))
  },
}

/** Loads a native kit in Node as the app for Android has it: without what the bundler leaves out. */
module.exports = async function startKit(kit) {
  const { outputFiles } = await build({
    stdin: { contents: `module.exports = require('${kit}')`, resolveDir: '.' },
    bundle: true,
    write: false,
    format: 'cjs',
    mainFields: ['react-native', 'module', 'main'],
    resolveExtensions: ['.native.tsx', '.native.ts', '.tsx', '.ts', '.js', '.json'],
    loader: { '.js': 'jsx' },
    define: { __DEV__: 'false' },
    plugins: [asForAndroid],
    logLevel: 'error',
  })
  globalThis.__reanimatedModuleProxy = makePhone()
  const started = {}
  new Function('module', 'phone', outputFiles[0].text)(started, makePhone())
  return started.exports
}

import Module from 'node:module'

// Import this before code of the app that asks where it runs: Node can't load the kits that answer.
const KITS: Record<string, unknown> = {
  'expo-constants': { default: {} },
  'react-native': { Platform: { OS: 'ios' }, NativeModules: {} },
}
const loader = Module as unknown as { _load: (name: string, ...rest: unknown[]) => unknown }
const load = loader._load
loader._load = (name, ...rest) => KITS[name] ?? load(name, ...rest)
Object.assign(globalThis, { __DEV__: false })

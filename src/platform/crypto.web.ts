import type * as Phone from './crypto'

// A browser brings its own WebCrypto.
export const installCrypto: typeof Phone.installCrypto = () => {}

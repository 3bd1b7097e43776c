import { install } from 'react-native-quick-crypto'

/** Gives the runtime WebCrypto as the global `crypto`, run natively. Must come before any use of it. */
export function installCrypto() {
  install()
}

import { requireOptionalNativeModule } from 'expo'
import { lockGate } from './lockGate'

export interface Wallet {
  canAddPasses(): Promise<boolean>
  /** Shows the system's sheet for a local pass file, which may be removed afterwards. Fails for an unsigned pass. */
  addPass(uri: string): Promise<void>
}

// Our own module, which only iOS has: see modules/wallet-pass.
const iPhone = requireOptionalNativeModule<Wallet>('WalletPass')

export const wallet: Wallet | null = iPhone && {
  canAddPasses: () => iPhone.canAddPasses(),
  async addPass(uri) {
    // The pass is fetched first, and the sheet would lie above the lock.
    await lockGate.opened()
    await iPhone.addPass(uri)
  },
}

import { requireOptionalNativeModule } from 'expo'

export interface Wallet {
  canAddPasses(): Promise<boolean>
  /** Shows the system's sheet for a local pass file, which may be removed afterwards. Fails for an unsigned pass. */
  addPass(uri: string): Promise<void>
}

// Our own module, which only iOS has: see modules/wallet-pass.
export const wallet = requireOptionalNativeModule<Wallet>('WalletPass')

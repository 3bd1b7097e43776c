import type { Wallet } from './wallet'

export const wallet: Wallet | null = null

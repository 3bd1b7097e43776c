import type { ReactNode } from 'react'
import { EncryptionProvider } from '@/encryption/EncryptionProvider'

export function BeAppProvider({ children }: { children: ReactNode }) {
  return <EncryptionProvider>{children}</EncryptionProvider>
}

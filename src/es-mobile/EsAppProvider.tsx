import type { ReactNode } from 'react'
import { EncryptionProvider } from '@/encryption/EncryptionProvider'

export function EsAppProvider({ children }: { children: ReactNode }) {
  return <EncryptionProvider>{children}</EncryptionProvider>
}

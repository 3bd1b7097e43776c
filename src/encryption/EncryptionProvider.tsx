import {
  createContext,
  use,
  useCallback,
  useEffect,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react'
import { onSignOut } from '@/foundation/signOut'
import { createKeyring, type Keyring } from './keyring'
import { passwordHashes } from './passwordHashes'

// Without a provider there are no keys, and nothing is kept.
const noKeyring = createKeyring()
noKeyring.clear()

export const EncryptionContext = createContext<Keyring>(noKeyring)

export function EncryptionProvider({ children }: { children: ReactNode }) {
  const [keyring, setKeyring] = useState(createKeyring)
  if (useSyncExternalStore(keyring.subscribe, () => keyring.get().isCleared)) setKeyring(createKeyring())

  useEffect(() => {
    const unregister = onSignOut(keyring.clear)
    return () => {
      unregister()
      keyring.clear()
    }
  }, [keyring])

  return <EncryptionContext value={keyring}>{children}</EncryptionContext>
}

/** For web pages, which sign out in their own way. The app's sign-out does the same by itself. */
export function useEncryptionReset() {
  const keyring = use(EncryptionContext)
  return useCallback(async () => {
    keyring.clear()
    await passwordHashes.clear()
  }, [keyring])
}

import { useEffect, useMemo, useState, type ReactNode } from 'react'
import { useAIPublicKeyQuery } from '@/api-sdk/clinic/assistant'
import { importPublicKey } from '@/encryption/keyPairs'
import { Logger } from '@/foundation/logger'
import { neededContext } from '@/foundation/neededContext'

interface ClinicAi {
  encryptionKey?: CryptoKey
  /** Asks for the key again if its request has failed. */
  retryKey(): void
}

const [ClinicAiContext, useClinicAiContext] = neededContext<ClinicAi>(
  'useClinicAiContext must be used inside a ClinicAiProvider',
)
export { useClinicAiContext }

/** Holds the assistant's public key. With the assistant off, nothing asks for it. */
export function ClinicAiProvider({ isEnabled, children }: { isEnabled: boolean; children: ReactNode }) {
  const { data, isError, refetch } = useAIPublicKeyQuery({ enabled: isEnabled })
  const [imported, setImported] = useState<CryptoKey>()
  const pem = data?.publicKey

  useEffect(() => {
    if (!pem) return
    importPublicKey(pem).then(setImported, (error) =>
      Logger.error("Could not import the assistant's public key", { error }),
    )
  }, [pem])

  const value = useMemo(
    () => ({
      encryptionKey: isEnabled ? imported : undefined,
      retryKey: () => void (isEnabled && isError && refetch()),
    }),
    [imported, isEnabled, isError, refetch],
  )
  return <ClinicAiContext value={value}>{children}</ClinicAiContext>
}

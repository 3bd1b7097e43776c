import { useMemo, useState, type ReactNode } from 'react'
import { neededContext } from '@/foundation/neededContext'
import type { Signed } from './signed'

interface SepaDocumentToSign {
  sepaDocumentToSignUrl: string | undefined
  /** What the signature settles, once the member has signed. */
  settles: Signed
  setSepaDocumentToSignUrl(url: string, settles?: Signed): void
  resetSepaDocumentToSignUrl(): void
}

const NOTHING = { settles: {} }
const [Context, useSepaDocumentToSignContext] = neededContext<SepaDocumentToSign>(
  'useSepaDocumentToSignContext should only be used inside <SepaDocumentToSignProvider>',
)
export { useSepaDocumentToSignContext }

/** Holds a mandate's signing address between the step that creates the mandate and the step that signs it. */
export function SepaDocumentToSignProvider({ children }: { children: ReactNode }) {
  const [{ url, settles }, setToSign] = useState<{ url?: string; settles: Signed }>(NOTHING)
  const value = useMemo(
    () => ({
      sepaDocumentToSignUrl: url,
      settles,
      setSepaDocumentToSignUrl: (newUrl: string, whatItSettles: Signed = {}) =>
        setToSign({ url: newUrl, settles: whatItSettles }),
      resetSepaDocumentToSignUrl: () => setToSign(NOTHING),
    }),
    [url, settles],
  )
  return <Context value={value}>{children}</Context>
}

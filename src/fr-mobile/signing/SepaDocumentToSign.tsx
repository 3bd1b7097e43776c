import { createContext, use, useMemo, useState, type ReactNode } from 'react'

interface SepaDocumentToSign {
  sepaDocumentToSignUrl: string | undefined
  setSepaDocumentToSignUrl(url: string): void
  resetSepaDocumentToSignUrl(): void
}

const Context = createContext<SepaDocumentToSign | null>(null)

/** Holds a mandate's signing address between the step that creates the mandate and the step that signs it. */
export function SepaDocumentToSignProvider({ children }: { children: ReactNode }) {
  const [url, setUrl] = useState<string>()
  const value = useMemo(
    () => ({
      sepaDocumentToSignUrl: url,
      setSepaDocumentToSignUrl: setUrl,
      resetSepaDocumentToSignUrl: () => setUrl(undefined),
    }),
    [url],
  )
  return <Context value={value}>{children}</Context>
}

export function useSepaDocumentToSignContext() {
  const value = use(Context)
  if (value) return value
  throw new Error('useSepaDocumentToSignContext should only be used inside <SepaDocumentToSignProvider>')
}

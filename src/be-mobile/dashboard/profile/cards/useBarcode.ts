import { useEffect, useState } from 'react'
import { getAssurPharmaBarCode } from '@/api-sdk/be/cards'
import { useCurrentUserId, useRawApi } from '@/api-sdk/core'
import { files } from '@/platform/files'
import { Logger } from '@/foundation/logger'

/** Downloads the person's barcode into a file of its own, which goes when the card is closed. */
export function useBarcode(dependentId: number) {
  const api = useRawApi()
  const userId = useCurrentUserId()
  const [tries, setTries] = useState(0)
  const [outcome, setOutcome] = useState<{ request: string; uri?: string }>()
  const request = `${dependentId}/${tries}`

  useEffect(() => {
    if (userId === null) return undefined
    let isWanted = true
    const download = getAssurPharmaBarCode(api, { userId, dependentId })
    download.then(files.displayUri).then(
      (uri) => isWanted && setOutcome({ request, uri }),
      (error) => {
        if (!isWanted) return
        Logger.error('An error has occurred while fetching the AssurPharma barcode', { error })
        setOutcome({ request })
      },
    )
    return () => {
      isWanted = false
      download.then(files.remove).catch(() => {})
    }
  }, [api, userId, dependentId, request])

  // An outcome counts for its own request only: a pharmacist must never scan another person's code.
  const current = outcome?.request === request ? outcome : undefined
  return { uri: current?.uri, isLoading: !current, retry: () => setTries(tries + 1) }
}

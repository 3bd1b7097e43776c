import { useEffect, useState } from 'react'
import { files } from '@/platform/files'

/** The address under which an image can show a local file. */
export function useDisplayUri(fileUri: string): { uri?: string; isMissing?: boolean } {
  const [found, setFound] = useState<{ fileUri: string; uri?: string; isMissing?: boolean }>()
  useEffect(() => {
    let isWanted = true
    files.displayUri(fileUri).then(
      (uri) => isWanted && setFound({ fileUri, uri }),
      () => isWanted && setFound({ fileUri, isMissing: true }),
    )
    return () => void (isWanted = false)
  }, [fileUri])
  return found?.fileUri === fileUri ? found : {}
}

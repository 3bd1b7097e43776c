import { useCallback } from 'react'
import { useApiSdk, type RequestError } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { toOneFile } from '@/shared/common-mobile/papers/sending/toOneFile'
import { Logger } from '@/foundation/logger'
import type { FileUpload } from './fileUploads'
import { checkSession, prepareUpload, type ChosenPaper } from './prepareUpload'
import { guarded } from '@/shared/common-mobile/papers/sending/queue/createQueue'

interface Attachment extends ChosenPaper {
  onComplete: (result: { error: RequestError | null; response?: FileUpload }) => unknown
}

/** Only makes the copy, which the contact form sends with its message. Gives true when there is one. */
export function useStartIntercomAttachmentUpload() {
  const sdk = useApiSdk()
  return useCallback(
    async ({ onComplete, pages, ...first }: Attachment) => {
      const tools = createTools(sdk)
      try {
        // It is attached as it is, so nothing joins it later.
        const file = pages ? await toOneFile(pages) : first
        const entry = await prepareUpload(file)
        await checkSession(tools, entry)
        guarded(() =>
          onComplete({ error: null, response: { ...entry, fileName: file.fileName || entry.fileName } }),
        )
        return true
      } catch (error) {
        if (tools.hasSessionEnded()) return false
        Logger.info('Error while trying to upload an intercom attachment', { error })
        guarded(() => onComplete({ error: error as RequestError }))
        return false
      }
    },
    [sdk],
  )
}

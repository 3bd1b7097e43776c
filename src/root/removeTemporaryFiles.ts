import { Logger } from '@/foundation/logger'
import { files } from '@/platform/files'

/** Decrypted attachments, and the copies made to show or share a document, must not outlive the run that made them. */
export const removeTemporaryFiles = () =>
  Promise.all([files.empty('downloads'), files.empty('cache')]).catch((error) =>
    Logger.warn('Could not remove the temporary files', { error }),
  )

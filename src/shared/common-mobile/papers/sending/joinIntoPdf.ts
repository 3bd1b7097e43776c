import { authHelpers, SessionEndedError } from '@/api-sdk/core'
import { files } from '@/platform/files'
import { joinPages } from '@/platform/joinPages'
import { generateStringIdentifier } from '@/foundation/identifiers'

/** The pages as one file that is ready to be sent. Fails as `joinPages` does. */
export async function joinIntoPdf(...given: Parameters<typeof joinPages>) {
  const hasSessionEnded = authHelpers.watchSession()
  const bytes = await joinPages(...given)
  if (hasSessionEnded()) throw new SessionEndedError()
  const fileUri = await files.write('cache', `document-${generateStringIdentifier()}.pdf`, bytes)
  return { fileUri, fileName: 'document.pdf', mimeType: 'application/pdf' }
}

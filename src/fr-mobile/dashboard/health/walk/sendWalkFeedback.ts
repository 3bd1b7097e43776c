import type { ApiSdk, Id } from '@/api-sdk/core'
import { sendBy } from '@/api-sdk/core/mutation'
import { sendAsyncIntercomMessage } from '@/api-sdk/fr/help/supportMessages'
import { getCareContext } from '../../help/support-chat/careContext'

export function sendWalkFeedback(rawApi: ApiSdk['rawApi'], userId: Id, message: string) {
  const careContext = getCareContext({ page: 'walk', userId, userRole: 'member' })
  const content = { userId, message, careContext, emailType: 'PERSO' }
  // Support lists no messages to the member.
  return sendBy('unknown', () => sendAsyncIntercomMessage(content, { rawApi }))
}

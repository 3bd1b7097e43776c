import type { ApiSdk, Id } from '@/api-sdk/core'
import { sendAsyncIntercomMessage } from '@/api-sdk/fr/help/supportMessages'
import { getCareContext } from '../../help/support-chat/careContext'

export function sendWalkFeedback(rawApi: ApiSdk['rawApi'], userId: Id, message: string) {
  const careContext = getCareContext({ page: 'walk', userId, userRole: 'member' })
  return sendAsyncIntercomMessage({ userId, message, careContext, emailType: 'PERSO' }, { rawApi })
}

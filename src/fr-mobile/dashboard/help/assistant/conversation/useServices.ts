import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { useAutomatedAnswerQuery, useUpdateAutomatedAnswerMutation } from '@/api-sdk/fr/help/automatedAnswers'
import {
  useSendAsyncIntercomMessageMutation,
  useSendSyncIntercomMessageMutation,
} from '@/api-sdk/fr/help/supportMessages'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { loadPhoneWays } from '../phoneWays'
import type { Services } from './turn'

export function useServices(): Services {
  const sdk = useApiSdk()
  const userId = useCurrentUserId() ?? ''
  const { data: user } = useCurrentUserQuery()
  const { mutateAsync: updateRecord } = useUpdateAutomatedAnswerMutation()
  const { mutateAsync: sendAsync } = useSendAsyncIntercomMessageMutation()
  const { mutateAsync: sendSync } = useSendSyncIntercomMessageMutation()
  return {
    userId,
    firstName: user?.firstName,
    email: user?.email,
    api: sdk.rawApi,
    loadRecord: (id) => useAutomatedAnswerQuery.fetch(sdk, id),
    updateRecord,
    sendEmail: (question) => sendAsync({ ...question, userId, emailType: 'AUTOMATED_ANSWER' }),
    openChat: async (question) => (await sendSync({ ...question, userId }))?.conversation_id,
    loadPhoneWays: () => loadPhoneWays(sdk, userId),
  }
}

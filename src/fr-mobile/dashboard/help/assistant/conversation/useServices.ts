import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { useSendOnce } from '@/api-sdk/core/useSendOnce'
import { useAutomatedAnswerQuery, useUpdateAutomatedAnswerMutation } from '@/api-sdk/fr/help/automatedAnswers'
import { useTotalActiveConvosByUserQuery } from '@/api-sdk/fr/help/openRequests'
import {
  useSendAsyncIntercomMessageMutation,
  useSendSyncIntercomMessageMutation,
} from '@/api-sdk/fr/help/supportMessages'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { loadPhoneWays } from '../phoneWays'
import type { HandOver, Services } from './turn'

/** The same words in a later contact are another question. */
const contentOf = ({ message, careContext }: HandOver) => [message, careContext]

export function useServices(): Services {
  const sdk = useApiSdk()
  const userId = useCurrentUserId() ?? ''
  const { mutateAsync: updateRecord } = useUpdateAutomatedAnswerMutation()
  const { mutateAsync: sendAsync } = useSendAsyncIntercomMessageMutation()
  const { mutateAsync: sendSync } = useSendSyncIntercomMessageMutation()
  const sendOnce = useSendOnce(async (current) => {
    const totals = await useTotalActiveConvosByUserQuery.fetch(current)
    // The server only counts them: one more is one more number.
    return [...Array(totals.totalActiveConvosSync + totals.totalActiveConvosAsync).keys()]
  })
  return {
    userId,
    firstName: useCurrentUserQuery().data?.firstName,
    api: sdk.rawApi,
    loadRecord: (id) => useAutomatedAnswerQuery.fetch(sdk, id),
    updateRecord,
    sendEmail: (question) =>
      sendOnce(contentOf(question), () => sendAsync({ ...question, userId, emailType: 'AUTOMATED_ANSWER' })),
    async openChat(question) {
      let conversationId: string | null | undefined
      await sendOnce(contentOf(question), async () => {
        conversationId = (await sendSync({ ...question, userId })).conversation_id
      })
      return conversationId
    },
    loadPhoneWays: () => loadPhoneWays(sdk, userId),
  }
}

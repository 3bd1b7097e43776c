import type { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT } from '../typed'

interface Props {
  query: Pick<ReturnType<typeof useMedicalConversationsForListQuery>, 'data' | 'isError' | 'isIncomplete'> & {
    refetch(): Promise<unknown>
  }
}

/** Stands above the conversations when they are missing, old or not all there. */
export function ConversationsNotice({ query: { data, isError, isIncomplete, refetch } }: Props) {
  const t = useT()
  if (!isError) return isIncomplete ? <IncompleteNotice onRetry={refetch} /> : null
  const message = t(data ? 'medicalChat:conversationList.outdated' : 'medicalChat:conversationList.failed')
  return <IncompleteNotice message={message} onRetry={refetch} />
}

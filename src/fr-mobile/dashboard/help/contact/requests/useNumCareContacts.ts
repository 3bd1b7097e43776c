import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { saysGone, useCurrentUserId } from '@/api-sdk/core'
import { useAutomatedAnswerQuery } from '@/api-sdk/fr/help/automatedAnswers'
import { useTotalActiveConvosByUserQuery } from '@/api-sdk/fr/help/openRequests'
import { useLatest } from '@/foundation/hooks'
import { isUnsettled, useContact, useContactId } from '../../assistant/conversation/contact'

/**
 * Counts the member's open requests by kind, anew each time the screen is returned to. Support's are missing until
 * `totals` has answered, which a list of them says.
 */
export function useNumCareContacts() {
  const isSignedIn = Boolean(useCurrentUserId())
  const totals = useTotalActiveConvosByUserQuery({ enabled: isSignedIn })
  const contactId = useContactId()
  const contact = useAutomatedAnswerQuery(contactId)
  const isWaiting = useContact(isUnsettled)

  const refresh = useLatest(() => {
    if (isSignedIn) void totals.refetch({ cancelRefetch: false })
    if (contactId) void contact.refetch({ cancelRefetch: false })
  })
  useFocusEffect(useCallback(() => refresh.current(), [refresh]))

  // The server doesn't know a question that waits here, and may have lost the record of an old one.
  const isOnRecord = contactId && !saysGone(contact.error)
  const isWithAssistant = isOnRecord ? !contact.data?.isIntercomConversationCreated : isWaiting
  const open = totals.data
  const counts = {
    numCareContactsAiAssistant: isWithAssistant ? 1 : 0,
    numCareContactsChat: open ? open.totalActiveConvosSync : 0,
    numCareContactsEmail: open ? open.totalActiveConvosAsync : 0,
    numCareContactsCallback: open ? open.totalActiveCallbackRequests : 0,
  }
  const numTotalCareContacts = Object.values(counts).reduce((sum, count) => sum + count, 0)
  return { ...counts, numTotalCareContacts, totals }
}

export type CareContacts = ReturnType<typeof useNumCareContacts>

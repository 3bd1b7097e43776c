import { useEffect, useMemo } from 'react'
import { useClinicUserQuery } from '@/api-sdk/clinic/clinicUser'
import { useMedicalConversationQuery } from '@/api-sdk/clinic/conversations'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { useLanguage } from '@/foundation/texts'
import { useClinicConfigurationContext } from '../ClinicConfiguration'
import type { ChatMessage } from '../messages/ChatMessage'
import { enrichMessages, type DeeplinkSuggestionTypes } from '../messages/enrichMessages'
import { useParsePartsToKivoMessages } from '../messages/useParsePartsToKivoMessages'
import { useMedicalTeam } from '../team/useMedicalTeam'
import { markOf, outbox } from './outbox'
import { useStillUnsent } from './useStillUnsent'

const NOBODY: MedicalAdmin[] = []
const NOT_THE_MEMBERS = [403, 404]

/** The server's side of a conversation, with what the member has written that it doesn't hold yet. */
export function useConversation(
  medicalConversationId: string | undefined,
  localMessages: ChatMessage[],
  deeplinkSuggestionTypes?: DeeplinkSuggestionTypes,
) {
  const language = useLanguage()
  const { app } = useClinicConfigurationContext()
  const member = useClinicUserQuery()
  const query = useMedicalConversationQuery(medicalConversationId, { refetchOnMount: 'always' })
  const { data: medicalAdmins = NOBODY } = useMedicalTeam(app)

  // The cache may still hold a conversation that has been deleted since.
  const isNotFound = NOT_THE_MEMBERS.includes(query.error?.status ?? 0)
  const conversation = isNotFound ? undefined : query.data
  const storedMessages = useParsePartsToKivoMessages(conversation?.medicalConversationParts, medicalAdmins)

  useEffect(() => outbox.forget(storedMessages ?? []), [storedMessages])

  // A first question that has arrived without an answer has a conversation that its page doesn't know yet.
  useStillUnsent()

  // What was written to a deleted conversation goes with it: no page shows it any more.
  const isDeleted = query.error?.status === 404
  useEffect(() => {
    if (isDeleted) outbox.forget(localMessages)
  }, [isDeleted, localMessages])

  const messages = useMemo(() => {
    const stored = storedMessages ?? []
    const marks = stored.map(markOf)
    const unstored = localMessages.filter((local) => !marks.includes(markOf(local)))
    return [...unstored, ...enrichMessages({ messages: [...stored], deeplinkSuggestionTypes })]
  }, [storedMessages, localMessages, deeplinkSuggestionTypes])

  return {
    conversation,
    storedMessages,
    messages,
    medicalAdmins,
    clinicUser: member.data,
    localeForConversation: conversation?.locale ?? language,
    isNotFound,
    hasNoMember: member.isError && !member.data,
    hasLoadFailed: query.isError,
    isIncomplete: query.isIncomplete,
    reload: () => Promise.all([member.refetch(), medicalConversationId && query.refetch()]),
  }
}

export type LoadedConversation = ReturnType<typeof useConversation>

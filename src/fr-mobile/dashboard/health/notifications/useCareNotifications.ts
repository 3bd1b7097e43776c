import { useDisplayIntercomUserConversationsList } from '@/shared/common-mobile/support-chat/messenger'
import { useFrNavigation, useT } from '../../../typed'
import { useNumCareContacts } from '../../help/contact/requests/useNumCareContacts'
import type { CareNotification } from './entries'

/** One entry for each kind of request that is open. An e-mail and a call have no page but that of all requests. */
export function useCareNotifications() {
  const t = useT()
  const navigation = useFrNavigation()
  const openChats = useDisplayIntercomUserConversationsList()
  const { numTotalCareContacts, totals, ...counts } = useNumCareContacts()
  const openRequests = () => navigation.navigate('CareContactsSummaryScreen')

  const kinds = [
    {
      notificationType: 'care',
      kind: 'assistant',
      count: counts.numCareContactsAiAssistant,
      ctaTitle: t('app:careContactsSummary.assistant.subtitle'),
      open: () => navigation.navigate('AutomatedAnswersScreen'),
    },
    {
      notificationType: 'careChat',
      kind: 'chat',
      count: counts.numCareContactsChat,
      ctaTitle: t('app:notifications.openChat'),
      open: () => openChats(),
    },
    {
      notificationType: 'careEmail',
      kind: 'email',
      count: counts.numCareContactsEmail,
      ctaTitle: t('app:notifications.seeRequest'),
      open: openRequests,
    },
    {
      notificationType: 'careCallback',
      kind: 'callback',
      count: counts.numCareContactsCallback,
      ctaTitle: t('app:notifications.seeRequest'),
      open: openRequests,
    },
  ] as const
  const notifications = kinds
    .filter(({ count }) => count > 0)
    .map(({ kind, count, ...entry }): CareNotification => ({
      ...entry,
      id: kind,
      source: 'care_contacts',
      title: t(`app:careContactsSummary.${kind}.title`),
      content: kind === 'assistant' ? undefined : t(`app:careContactsSummary.${kind}.subtitle`, { count }),
    }))
  return { notifications, numTotalCareContacts, totals }
}

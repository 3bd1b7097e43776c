import { useState } from 'react'
import { Box, ListItem } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../../../typed'
import type { HelpArticle } from '../../../help/content'
import { useItemsWithHPAvailableForTriage } from '../../../help/professionals/offeredTopics'
import { useAudienceTagsQuery, useHelpSection } from '../../../help/queries'
import { useContactUs } from '../../../help/support-chat/useContactUs'
import { useOpenOpticianConversation } from '../../../service-buttons/useOpenOpticianConversation'
import { KivoShopChatTriageModal } from './KivoShopChatTriageModal'
import { articlesOn, subjectsAbout, type ChatTriageSubject } from './subjects'

const supportOf = {
  eyewear: { page: 'eyewear-chat-triage', initialMessage: 'eyewear:chatTriage.initialMessage' },
  contactLenses: {
    page: 'contact-lens-chat-triage',
    initialMessage: 'contactLens:chatTriage.initialMessage',
  },
} as const

/** Asks what a question is about, offers the articles that answer it, and else leads to whoever does. */
export default function KivoShopChatTriageScreen({ route }: FrScreen<'KivoShopChatTriage'>) {
  const { context } = route.params
  const t = useT()
  const language = useLanguage()
  const { trackEvent } = useTracking()
  const contactUs = useContactUs()
  const askOptician = useOpenOpticianConversation()
  const professionals = useItemsWithHPAvailableForTriage()
  // A section that can't be loaded offers no articles: the chat opens all the same.
  const glasses = useHelpSection('eyewear-journey', language)
  const lenses = useHelpSection('contact-lens-store', language)
  const { userAudienceTags, isLoadingAudienceTags } = useAudienceTagsQuery()
  const [chosen, setChosen] = useState<{ subject: ChatTriageSubject; articles: HelpArticle[] }>()
  const [isSheetOpen, setIsSheetOpen] = useState(false)

  const isLoading =
    glasses.query.isLoading ||
    lenses.query.isLoading ||
    isLoadingAudienceTags ||
    professionals.isInitialLoading

  function startChat({ interlocutor }: ChatTriageSubject) {
    // The last optician may leave while the sheet is open: support answers then.
    if (interlocutor === 'optician' && askOptician) return askOptician(context)
    const { page, initialMessage } = supportOf[context]
    return contactUs({ page, initialMessage: t(initialMessage) })
  }
  function choose(subject: ChatTriageSubject) {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'eyewear_chat_triage_subject', content: subject.key },
    })
    const articles = articlesOn(subject, [glasses.helpSection, lenses.helpSection], userAudienceTags)
    if (!articles.length) return startChat(subject)
    setChosen({ subject, articles })
    setIsSheetOpen(true)
  }

  return (
    <ScreenContainer title={t('eyewear:chatTriage.title')} subtitle={t('eyewear:chatTriage.subtitle')}>
      {isLoading ? (
        <LoadingRows />
      ) : (
        <Box>
          {professionals.isIncomplete && <IncompleteNotice onRetry={professionals.refetch} />}
          {subjectsAbout(context, Boolean(askOptician)).map((subject) => (
            <ListItem
              key={subject.key}
              title={t(subject.title)}
              subtitle={subject.subtitle && t(subject.subtitle)}
              onPress={() => choose(subject)}
            />
          ))}
        </Box>
      )}
      {chosen && (
        <KivoShopChatTriageModal
          {...chosen}
          isVisible={isSheetOpen}
          onClose={() => setIsSheetOpen(false)}
          onProceedToChat={() => startChat(chosen.subject)}
        />
      )}
    </ScreenContainer>
  )
}

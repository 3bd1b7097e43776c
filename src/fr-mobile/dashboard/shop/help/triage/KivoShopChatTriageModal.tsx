import { useEffect } from 'react'
import { Box, Button, ListItem, VStack } from '@/design-system'
import { isIconNameValid } from '@/design-system/icon/iconNames'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useLogScreen } from '@/shared/common-mobile/tracking/useTrackRoute'
import { useFrNavigation, useT } from '../../../../typed'
import type { HelpArticle } from '../../../help/content'
import { InScreenBottomSheetModal } from '../../in-screen/InScreenBottomSheetModal'
import type { ChatTriageSubject } from './subjects'

interface Props {
  isVisible: boolean
  subject: ChatTriageSubject
  articles: readonly HelpArticle[]
  onClose(): void
  onProceedToChat(): void
}

/** The articles that may answer a question, before somebody does. */
export function KivoShopChatTriageModal({ isVisible, subject, articles, onClose, onProceedToChat }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const logScreen = useLogScreen()
  const { key, title } = subject
  useEffect(() => {
    if (isVisible) logScreen('EyewearChatTriageModal', key)
  }, [isVisible, key, logScreen])

  const trackPress = (name: string, content: string) =>
    trackEvent({ name: 'button_clicked', properties: { name, content } })
  function read(slug: string) {
    trackPress('eyewear_chat_triage_help_article', slug)
    navigation.navigate('KivoShopHelp', { slug })
  }
  function proceed() {
    trackPress('eyewear_chat_triage_proceed_button', key)
    onProceedToChat()
  }
  return (
    <InScreenBottomSheetModal
      isVisible={isVisible}
      label={t(title)}
      message={t('eyewear:chatTriage.modal.text')}
      onClose={onClose}
    >
      <VStack gap="$px56">
        <Box>
          {articles.map(({ slug, title: name, icon }) => (
            <ListItem
              key={slug}
              title={name}
              decorProps={{
                type: 'icon',
                visual: isIconNameValid(icon) ? icon : 'Document',
                variant: 'action',
                size: 'size32',
              }}
              onPress={() => read(slug)}
            />
          ))}
        </Box>
        <Button variant="secondary" onPress={proceed}>
          {t('eyewear:chatTriage.modal.proceedToChat')}
        </Button>
      </VStack>
    </InScreenBottomSheetModal>
  )
}

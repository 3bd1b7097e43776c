import { useEffect } from 'react'
import { Box, Button, ListItem, VStack } from '@/design-system'
import { isIconNameValid } from '@/design-system/icon/iconNames'
import { useLogScreen } from '@/shared/common-mobile/tracking/useTrackRoute'
import { useFrNavigation, useT } from '../../../../typed'
import type { HelpArticle } from '../../../help/content'
import { InScreenBottomSheetModal } from '../../in-screen/InScreenBottomSheetModal'
import { useTracked } from '../../useTracked'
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
  const tracked = useTracked()
  const logScreen = useLogScreen()
  const { key, title } = subject
  useEffect(() => {
    if (isVisible) logScreen('EyewearChatTriageModal', key)
  }, [isVisible, key, logScreen])

  const read = (slug: string) =>
    tracked('eyewear_chat_triage_help_article', () => navigation.navigate('KivoShopHelp', { slug }), {
      content: slug,
    })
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
              onPress={read(slug)}
            />
          ))}
        </Box>
        <Button
          variant="secondary"
          onPress={tracked('eyewear_chat_triage_proceed_button', onProceedToChat, { content: key })}
        >
          {t('eyewear:chatTriage.modal.proceedToChat')}
        </Button>
      </VStack>
    </InScreenBottomSheetModal>
  )
}

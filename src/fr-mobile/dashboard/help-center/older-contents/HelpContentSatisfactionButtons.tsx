import { useState } from 'react'
import { Button, Emoji, HStack, Text, VStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

const centred = { alignItems: 'center', justifyContent: 'center' } as const

/** Asks whether the page helped. A "no" leads to our support, which learns what `page` was read. */
export function HelpContentSatisfactionButtons({ page, title }: { page: string; title: string }) {
  const t = useT()
  const { trackEvent } = useTracking()
  const contactUs = useContactUs()
  const [hasHelped, setHasHelped] = useState(false)
  if (hasHelped) {
    return (
      <HStack gap="$px4" sx={centred}>
        <Text>{t('app:helpContentSatisfactionButtons.feedback.positive')}</Text>
        <Emoji visual="🙂" size="size16" />
      </HStack>
    )
  }

  const track = (answer: 'positive' | 'negative') =>
    trackEvent({ name: 'button_clicked', properties: { name: `help_center_content_feedback_${answer}` } })
  function sayYes() {
    track('positive')
    setHasHelped(true)
  }
  function sayNo() {
    track('negative')
    contactUs({
      page,
      initialMessage: t('app:footerContact.contactCare.initialMessage', { title }),
    })
  }
  return (
    <VStack gap="$px12" sx={centred}>
      <Text textAlign="center">{t('app:userFeedbackHelpCenterArticle.title')}</Text>
      <HStack gap="$px8" sx={{ ...centred, flexWrap: 'wrap' }}>
        <Button variant="secondary" onPress={sayYes}>
          {t('app:cta.yes')}
        </Button>
        <Button variant="secondary" onPress={sayNo}>
          {t('app:userFeedbackHelpCenterArticle.cta.no')}
        </Button>
      </HStack>
    </VStack>
  )
}

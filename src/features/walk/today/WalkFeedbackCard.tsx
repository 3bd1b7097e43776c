import { BaseText, ButtonNext, Emoji, VStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type WalkNavigate } from '../typed'

export function WalkFeedbackCard({ open }: { open: WalkNavigate }) {
  const t = useT()
  const { trackEvent } = useTracking()

  function askForFeedback() {
    trackEvent({ name: 'button_clicked', properties: { name: 'walk_ask_for_feedback_button' } })
    open('WalkingChallengeFeedbackModal')
  }

  return (
    <VStack gap="$px12" sx={{ alignItems: 'center', paddingVertical: '$px16' }}>
      <Emoji visual="💬" size="size48" />
      <BaseText align="center">{t('walkingChallenge:feedback.text')}</BaseText>
      <ButtonNext variant="secondary" onPress={askForFeedback}>
        {t('walkingChallenge:feedback.cta')}
      </ButtonNext>
    </VStack>
  )
}

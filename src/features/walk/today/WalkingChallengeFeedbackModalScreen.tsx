import { BaseText, BottomSheet, ButtonNext, showToast, TextArea, VStack } from '@/design-system'
import { useStoredString } from '@/foundation/stored'
import { links } from '@/platform/links'
import { setting } from '@/platform/settings'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useWalkingChallengeContext } from '../context'
import { useT } from '../typed'

const rulesPage = setting('WALK_RULES_URL')

export default function WalkingChallengeFeedbackModalScreen() {
  const t = useT()
  const close = useCloseScreen()
  const { trackEvent } = useTracking()
  const { sendFeedback, contactCare } = useWalkingChallengeContext()
  const [unsent = '', keep] = useStoredString('walk:unsentFeedback')
  const form = useForm({
    initialValues: { message: unsent },
    rules: { message: (message) => !message.trim() },
    async onSubmit({ message }) {
      await sendFeedback({ message })
      keep(undefined)
      close()
      showToast({ variant: 'positive', message: t('walkingChallenge:feedback.thankYou') })
    },
  })
  const { onChange, ...field } = form.field('message')

  function showRules(page: string) {
    trackEvent({ name: 'button_clicked', properties: { name: 'walking_show_rules' } })
    void links.open(page)
  }
  function openContactForm() {
    close()
    contactCare()
  }

  return (
    <BottomSheet.View
      title={t('walkingChallenge:feedback.title')}
      message={t('walkingChallenge:feedback.subtitle')}
      closeButton="close"
    >
      <VStack gap="$px16" sx={{ marginTop: '$px16' }}>
        {rulesPage && (
          <BaseText>
            <InlineLink onPress={() => showRules(rulesPage)}>
              {t('walkingChallenge:feedback.rules')}
            </InlineLink>
          </BaseText>
        )}
        <TextArea
          label={t('walkingChallenge:feedback.label')}
          placeholder={t('walkingChallenge:feedback.placeholder')}
          minHeight={112}
          {...field}
          onChange={(message) => {
            onChange(message)
            keep(message)
          }}
        />
        <SendFailure failure={form.failure}>{t('walkingChallenge:feedback.failed')}</SendFailure>
        <ButtonNext disabled={!form.isValid} progress={form.isSending} onPress={form.submit}>
          {t('walkingChallenge:feedback.send')}
        </ButtonNext>
        <BaseText size="$text100" color="grey700" align="center">
          {t.rich('walkingChallenge:feedback.careFallback', {
            careLink: <InlineLink onPress={openContactForm} />,
          })}
        </BaseText>
      </VStack>
    </BottomSheet.View>
  )
}

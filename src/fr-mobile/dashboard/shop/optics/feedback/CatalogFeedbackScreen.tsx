import { useEyewearCreateRatingMutation } from '@/api-sdk/fr/eyewear'
import { Button, Screen, showToast, TextArea, VStack } from '@/design-system'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useT, type FrScreen } from '../../../../typed'

/** A remark on what a store offers. */
export default function CatalogFeedbackScreen({
  navigation,
  route,
}: FrScreen<'ContactLensCatalogFeedback' | 'EyewearCatalogFeedback'>) {
  const { context } = route.params
  const t = useT()
  const { mutateAsync: send } = useEyewearCreateRatingMutation()
  const form = useForm({
    initialValues: { otherFeedback: '' },
    async onSubmit({ otherFeedback }) {
      await send({ context, otherFeedback })
      showToast({ variant: 'positive', message: t('kivoShop:feedback.thanksForYourHelp') })
      navigation.goBack()
    },
  })
  const title = t('kivoShop:feedback.whatCanWeImprove')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} rightItem={<Screen.BackButton visual="Close" />} />
      <Screen.KeyboardAwareScrollView>
        <Screen.Title title={title} />
        <Screen.Wrapper>
          <VStack gap="$px16" sx={{ paddingBottom: '$px24' }}>
            <TextArea
              label={t('kivoShop:feedback.tellUsMore')}
              minHeight={160}
              {...form.field('otherFeedback')}
            />
            <SendFailure failure={form.failure}>{t('kivoShop:feedback.notSent')}</SendFailure>
          </VStack>
        </Screen.Wrapper>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea noShadow>
        <Button
          size="lg"
          disabled={!form.values.otherFeedback.trim()}
          progress={form.isSending}
          onPress={form.submit}
        >
          {t('kivoShop:feedback.shareMyFeedback')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}

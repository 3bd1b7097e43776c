import { useCommentFeedbackMutation } from '@/api-sdk/fr/profile/feedback'
import { Button, Screen, showToast, TextArea, VStack } from '@/design-system'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../../typed'

export default function LeaveCommentScreen({ route }: FrScreen<'LeaveComment'>) {
  const { userFeedbackId, rating, backButtonLabel } = route.params
  const t = useT()
  const close = useCloseScreen()
  const { mutateAsync } = useCommentFeedbackMutation()
  const form = useForm({
    initialValues: { comment: '' },
    rules: { comment: (comment) => !comment.trim() },
    async onSubmit({ comment }) {
      await mutateAsync({ userFeedbackId, comment: comment.trim() })
      showToast({ message: t('app:leaveComment.sent') })
      close()
    },
  })

  const title = t('app:leaveComment.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.KeyboardAwareScrollView>
        <Screen.Title title={title} subtitle={t(`app:leaveComment.subtitle.${rating ? 'yes' : 'no'}`)} />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16' }}>
          <TextArea label={t('app:leaveComment.label')} {...form.field('comment')} minHeight={120} />
          <SendFailure failure={form.failure}>{t('app:leaveComment.failed')}</SendFailure>
        </VStack>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px8">
          <Button size="lg" disabled={!form.isValid} progress={form.isSending} onPress={form.submit}>
            {t('app:leaveComment.send')}
          </Button>
          <Button variant="plain" onPress={close}>
            {backButtonLabel}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}

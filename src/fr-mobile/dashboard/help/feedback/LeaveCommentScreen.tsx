import { useState } from 'react'
import { useCommentFeedbackMutation } from '@/api-sdk/fr/profile/feedback'
import { Alert, Button, Screen, showToast, TextArea, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../../typed'

export default function LeaveCommentScreen({ route }: FrScreen<'LeaveComment'>) {
  const { userFeedbackId, rating, backButtonLabel } = route.params
  const t = useT()
  const close = useCloseScreen()
  const [text, setText] = useState('')
  const comment = text.trim()
  const { mutate, isPending, isError } = useCommentFeedbackMutation({
    onSuccess() {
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
          <TextArea label={t('app:leaveComment.label')} value={text} onChange={setText} minHeight={120} />
          {isError && <Alert variant="negative">{t('app:leaveComment.failed')}</Alert>}
        </VStack>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px8">
          <Button
            size="lg"
            disabled={!comment}
            progress={isPending}
            onPress={() => mutate({ userFeedbackId, comment })}
          >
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

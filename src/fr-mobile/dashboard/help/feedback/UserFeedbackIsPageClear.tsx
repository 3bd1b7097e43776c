import { useState } from 'react'
import type { Rating } from '@/api-sdk/fr/profile/feedback'
import { Alert, BaseText, Button, HStack, VStack } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useT } from '../../../typed'

interface QuestionProps {
  /** The buttons stay busy until it has finished. */
  postFeedback: (rating: Rating) => unknown
  title?: string
  negativeOption?: string
}

interface Props extends QuestionProps {
  /** The flag that switches the question on. */
  featureName: string
  ratedObjectId: string | number | null | undefined
  alreadyRatedObjectsIds?: readonly unknown[]
}

/** Asks once about each thing. */
export function UserFeedbackIsPageClear({
  featureName,
  ratedObjectId,
  alreadyRatedObjectsIds = [],
  ...question
}: Props) {
  const { isEnabled } = useFeatureFlags()
  if (!ratedObjectId || !isEnabled(featureName) || alreadyRatedObjectsIds.includes(ratedObjectId)) return null
  return <FeedbackQuestion {...question} />
}

/** The box alone, for a question that no flag governs. */
export function FeedbackQuestion({ postFeedback, title, negativeOption }: QuestionProps) {
  const t = useT()
  const [sending, setSending] = useState<Rating>()

  const answer = (rating: Rating) => ({
    variant: 'secondary' as const,
    size: 'sm' as const,
    progress: sending === rating,
    async onPress() {
      if (sending !== undefined) return
      setSending(rating)
      await postFeedback(rating)
      setSending(undefined)
    },
  })

  return (
    <Alert variant="informative" icon={null}>
      <VStack gap="$px12">
        <BaseText role="heading" aria-level={2} weight="medium">
          {title ?? t('app:userFeedback.title')}
        </BaseText>
        <HStack gap="$px8" sx={{ flexWrap: 'wrap' }}>
          <Button icon="ThumbsUp" {...answer(1)}>
            {t('app:cta.yes')}
          </Button>
          <Button icon="ThumbsDown" {...answer(0)}>
            {negativeOption ?? t('app:cta.no')}
          </Button>
        </HStack>
      </VStack>
    </Alert>
  )
}

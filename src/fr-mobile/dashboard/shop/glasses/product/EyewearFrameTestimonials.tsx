import { useState } from 'react'
import { Button, HeadingNext, HStack, Text, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../../../../typed'
import { Rating } from '../frame/Rating'
import { tidyName } from '../prompts/testimonialText'
import type { FrameTestimonials } from './useFrameTestimonials'

const FIRST = 5

/** What members say of the frame, in their own words. */
export function EyewearFrameTestimonials({ query, withFeedback, count, rating }: FrameTestimonials) {
  const t = useT()
  const [isWhole, setIsWhole] = useState(false)
  if (query.error && !query.data) return <PendingSection queries={[query]} />
  if (!count && !withFeedback.length) return null
  return (
    <VStack gap="$px24">
      <VStack gap="$px8">
        <HeadingNext level="h2" size="xs">
          {t('eyewear:frameTestimonials.title')}
        </HeadingNext>
        {count > 0 && (
          <HStack gap="$px8" sx={{ alignItems: 'center' }}>
            <Rating rating={rating} size="size16" />
            <Text size="size14" color="grey700">
              {t('eyewear:frameTestimonials.count', { count })}
            </Text>
          </HStack>
        )}
      </VStack>
      {withFeedback.slice(0, isWhole ? undefined : FIRST).map(({ id, feedback, userName }) => (
        <VStack key={id} gap="$px4">
          <Text>{feedback}</Text>
          <Text size="size14" color="grey700">
            {tidyName(userName)}
          </Text>
        </VStack>
      ))}
      {!isWhole && withFeedback.length > FIRST && (
        <Button
          size="sm"
          variant="secondary"
          onPress={() => setIsWhole(true)}
          sx={{ alignSelf: 'flex-start' }}
        >
          {t('eyewear:frameTestimonials.showAll')}
        </Button>
      )}
    </VStack>
  )
}

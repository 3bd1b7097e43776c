import type { EyewearTestimonial } from '@/api-sdk/fr/glasses'
import { Box, Text } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { Rating } from '../frame/Rating'
import { onOneLine, tidyName } from './testimonialText'

interface Props {
  testimonial: EyewearTestimonial
  onPress?(testimonial: EyewearTestimonial): void
}

/** What a member says of a frame. */
export function EyewearCatalogTestimonial({ testimonial, onPress }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { id, feedback, rating, userName, frame } = testimonial
  if (!feedback) return null

  function open() {
    trackEvent({ name: 'button_clicked', properties: { name: 'eyewear_testimonial', content: id } })
    onPress?.(testimonial)
  }
  return (
    <Box
      role={onPress && 'button'}
      onPress={onPress && open}
      sx={{ alignItems: 'center', gap: '$px8', paddingVertical: '$px16' }}
    >
      <Text size="size18" weight="medium" color="grey900" textAlign="center">
        {onOneLine(feedback)}
      </Text>
      {rating ? <Rating rating={rating} size="size16" colorFill="warning300" isPadded={false} /> : null}
      <Text size="size14" color="grey700" textAlign="center">
        {t('eyewear:catalog.testimonialAuthor', { frameName: frame.name, userName: tidyName(userName) })}
      </Text>
    </Box>
  )
}

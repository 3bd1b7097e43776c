import { BaseText, HeadingNext, VStack } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { ColoredBox } from '../ColoredBox'

/** Tells of a delay in one store, in the insurer's own words. Nothing while there is none. */
export function ServiceDisruptionAlert({ service }: { service: 'contact_lens' | 'eyewear' }) {
  const flag = service === 'contact_lens' ? 'contact_lenses_disruption' : 'eyewear_disruption'
  const { title, description } = useFeatureFlags().getMetadata(flag) ?? {}
  if (typeof title !== 'string' || typeof description !== 'string') return null
  return (
    <ColoredBox color="warning100">
      <VStack gap="$px8">
        <HeadingNext level="h2" size="xs">
          {title}
        </HeadingNext>
        <BaseText>{description}</BaseText>
      </VStack>
    </ColoredBox>
  )
}

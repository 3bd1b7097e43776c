import type { HealthSpace, SpaceContentItem } from '@/api-sdk/content/spaces'
import { Section } from '@/features/programs/cards/Section'
import { RecommendedActionClinic } from './RecommendedActionClinic'
import { RecommendedActionContent } from './RecommendedActionContent'
import type { RecommendedAction } from './sectionsOf'

interface Props {
  space: HealthSpace
  action: RecommendedAction
  ctaVariant?: 'flat'
  onOpen(item: SpaceContentItem): void
}

export const RecommendedActionSection = ({ action, onOpen, ...rest }: Props) =>
  action.__typename === 'SpaceRecommendedActionClinicRecord' ? (
    <RecommendedActionClinic {...rest} action={action} />
  ) : (
    <Section>
      <RecommendedActionContent {...rest} action={action} onPress={() => onOpen(action.content)} />
    </Section>
  )

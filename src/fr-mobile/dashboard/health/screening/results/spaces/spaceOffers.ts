// Which spaces the member chooses from at the end, and with which content.
import {
  isGenericPreventionAssessmentRecommendationContent as isOfSpaceItself,
  type GenericPreventionAssessmentRecommendation,
  type PreventionAssessmentRecommendation,
  type ProgramPreventionAssessmentRecommendation,
} from '@/api-sdk/content/prevention'
import type { ComputedRecommendation } from '../../survey/types'

type Content = GenericPreventionAssessmentRecommendation | ProgramPreventionAssessmentRecommendation

/** A space with the one content that is shown of it. */
export interface SpaceOffer {
  space: PreventionAssessmentRecommendation
  content: Content
  isRecommended: boolean
}

interface Member {
  guessGender?: string | null
  hasBaby: boolean
}

type Recommendation = Pick<ComputedRecommendation, 'slug' | 'isProgramRecommendation'>

/** The recommended one comes first, the others in the editors' order. Spaces without content are left out. */
export function spaceOffers(
  spaces: readonly PreventionAssessmentRecommendation[],
  { slug: recommended, isProgramRecommendation }: Recommendation,
  { guessGender, hasBaby }: Member,
): SpaceOffer[] {
  const offers = spaces.flatMap((space): SpaceOffer[] => {
    const content =
      (isProgramRecommendation && space.programPreventionAssessmentRecommendation) ||
      space.genericPreventionAssessmentRecommendation
    const isForOthers = (space.slug === 'woman' && guessGender === 'M') || (space.slug === 'baby' && !hasBaby)
    return content && !isForOthers ? [{ space, content, isRecommended: space.slug === recommended }] : []
  })
  return offers.sort((a, b) => Number(b.isRecommended) - Number(a.isRecommended))
}

export const opensProgram = ({ content }: SpaceOffer) => !isOfSpaceItself(content)

export function getTrackingProperties(spaceSlug: string, isProgramRecommendation: boolean, content: Content) {
  const properties = { spaceSlug, isProgramRecommendation }
  if (!isOfSpaceItself(content)) return properties
  const first = content.action[0]?.content
  return { ...properties, contentId: first?.id, contentTitle: first?.title }
}

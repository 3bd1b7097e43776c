import { isPsychological } from '@/api-sdk/clinic/enums'
import type { HealthProgramRecord } from '@/api-sdk/content/programs'
import type { HealthSpace } from '@/api-sdk/content/spaces'

export type RecommendedAction = HealthSpace['recommendedActions'][number]

export type SpaceSection =
  | { name: 'recommendedAction'; action: RecommendedAction; ctaVariant?: 'flat' }
  | {
      name:
        | 'program'
        | 'team'
        | 'conversations'
        | 'appointments'
        | 'memberQuestions'
        | 'contentLibrary'
        | 'books'
        | 'medicalWarning'
        | 'products'
        | 'actions'
    }

/** Its doctors also meet members in sessions. */
export const hasTherapy = ({ medicalConversationSpecialties }: HealthSpace) =>
  medicalConversationSpecialties.some(isPsychological)

const hasWarning = (space: HealthSpace) =>
  space.medicalWarningMessage && space.medicalWarningLink && space.medicalWarningConversationSpecialty

/**
 * What a space shows, from top to bottom. The first recommended action makes way for a programme, and a programme
 * with coaches takes the place of all that leads to other professionals. While it is unknown whether the member
 * follows one, they find their conversations, and no way to begin another beside that with their coach.
 */
export function sectionsOf(
  space: HealthSpace,
  program: Pick<HealthProgramRecord, 'coaches'> | 'unknown' | undefined,
  hidesSecondaryAction: boolean,
): SpaceSection[] {
  const [primary, secondary] = space.recommendedActions
  const isUnknown = program === 'unknown'
  const hasCoaches = !isUnknown && Boolean(program?.coaches.length)
  const offersOthers = !isUnknown && !hasCoaches
  const lowerAction = program ? primary : !hidesSecondaryAction && secondary

  const sections: (SpaceSection | false | undefined)[] = [
    !program && primary && { name: 'recommendedAction', action: primary },
    Boolean(program) && !isUnknown && { name: 'program' },
    offersOthers && space.medicalAdminSpecialties.length > 0 && { name: 'team' },
    offersOthers && lowerAction && { name: 'recommendedAction', action: lowerAction, ctaVariant: 'flat' },
    !hasCoaches && space.medicalConversationSpecialties.length > 0 && { name: 'conversations' },
    hasTherapy(space) && { name: 'appointments' },
    space.memberQuestions.length > 0 && { name: 'memberQuestions' },
    space.contentLibrary.length > 0 && { name: 'contentLibrary' },
    space.books.length > 0 && { name: 'books' },
    Boolean(hasWarning(space)) && { name: 'medicalWarning' },
    { name: 'products' },
    Boolean(space.mapTerm || space.healthGuaranteeCode || space.coverageCategory) && { name: 'actions' },
  ]
  return sections.filter((section) => Boolean(section)) as SpaceSection[]
}

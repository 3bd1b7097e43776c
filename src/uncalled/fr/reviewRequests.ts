/*
 * Finds which cares a member may review with a professional, starting from a place or from a care.
 * The plain search gives a place with its requests, and the hook then adds the speciality found
 * through that place, or drops the result when the speciality takes no reviews.
 */
import { isSameId, useCurrentUserId, type Id } from '@/api-sdk/core'
import { useExecutantSpecialitiesQuery } from '@/api-sdk/fr/healthProfessionals'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { getHealthProfessionalPlaceOfPractice } from '@/fr-mobile/dashboard/care-finder/professionalRules'

export const getHealthProfessionalPlaceOfPracticeToReviewForCareEvent = (
  professional: HealthProfessional | null | undefined,
  careEventId: number,
) =>
  professional?.placeOfPractices.find(({ reviewRequests }) =>
    reviewRequests?.some((request) => request.careEventId === careEventId),
  )

interface Subject {
  healthProfessional?: HealthProfessional | null
  placeOfPracticeId?: string
  careEventId?: number
}

/** At a place, the member's own cares come first; without any, those of the first relative who went there. */
export function findReviewRequests(
  { healthProfessional, placeOfPracticeId, careEventId }: Subject,
  userId: Id | null | undefined,
) {
  // A place takes precedence: careEventId is then ignored, even if nothing is found there.
  if (placeOfPracticeId) {
    const placeOfPractice = getHealthProfessionalPlaceOfPractice(healthProfessional, placeOfPracticeId)
    const all = placeOfPractice?.reviewRequests ?? []
    const first = all.find((one) => isSameId(one.careReceiverUserId, userId)) ?? all[0]
    // Keeps the requests of one person only, so cares of two relatives are never mixed.
    const reviewRequests = all.filter((one) => one.careReceiverUserId === first?.careReceiverUserId)
    // Undefined when the place is unknown or has no requests.
    return placeOfPractice && first && { placeOfPractice, reviewRequests }
  }
  if (!careEventId) return undefined
  const placeOfPractice = getHealthProfessionalPlaceOfPracticeToReviewForCareEvent(
    healthProfessional,
    careEventId,
  )
  // The place may hold requests for other cares, which are left out.
  const reviewRequests =
    placeOfPractice?.reviewRequests?.filter((one) => one.careEventId === careEventId) ?? []
  return placeOfPractice && { placeOfPractice, reviewRequests }
}

/** The reviews that the member may give. Nothing for a speciality that takes none. */
export function useHealthProfessionalReviewRequest(subject: Subject) {
  const found = findReviewRequests(subject, useCurrentUserId())
  const specialities = useExecutantSpecialitiesQuery().data
  // Nothing is found until the specialities have loaded, so the hook gives undefined at first and
  // the review later.
  const speciality = specialities?.find(({ id }) => id === found?.placeOfPractice.executantSpecialityId)
  return found && speciality?.reviewEnabled ? { ...found, speciality } : undefined
}

import type { NewHospitalizationDeclaration } from '@/api-sdk/be/hospitalizations'
import type { BeDependent } from '@/api-sdk/be/records/family'
import type {
  HospitalizationAccidentCircumstance,
  HospitalizationRoomType,
} from '@/api-sdk/be/records/hospitalization'
import type { BeT } from '../../../typed'
import type { DeclarableType } from '../declarationTypes'
import type { HospitalSteps } from '../feature'
import type { HospitalSearchHit } from './useHospitalSearchClient'

export interface Answers {
  hospitalizationDeclarationType?: DeclarableType
  dependent?: BeDependent
  hasChildbirthComplication?: boolean
  stayDuration?: 'day' | 'night'
  description?: string
  accidentCircumstance?: HospitalizationAccidentCircumstance
  plannedDate?: string
  roomType?: HospitalizationRoomType
  hospital?: HospitalSearchHit
}

/** What was written is about one person and one reason, and goes with them. */
export function withAnswer(answers: Answers, answer: Answers): Answers {
  const all = { ...answers, ...answer }
  const isSameStay =
    all.dependent?.id === answers.dependent?.id &&
    all.hospitalizationDeclarationType === answers.hospitalizationDeclarationType
  return isSameStay ? all : { ...all, description: undefined, accidentCircumstance: undefined }
}

/** What is written has to leave room for the length. */
export const MAX_WRITTEN = 950

/** The server has no other place for the length of the stay. */
export const descriptionOf = ({ stayDuration, description }: Answers, t: BeT) =>
  stayDuration && description
    ? `${t(`app:hospitalStayDuration.choice.${stayDuration}`)}. ${description}`
    : description

export type Step = keyof HospitalSteps

const ORDER: Step[] = [
  'HospitalHome',
  'HospitalDependentChoice',
  'HospitalChildbirthComplicationChoice',
  'HospitalStayDuration',
  'HospitalDiseaseDescription',
  'HospitalStayDate',
  'HospitalRoomTypeChoice',
  'HospitalSearch',
  'HospitalSummary',
]

/** Whoever is alone isn't asked who goes. */
export function stepAfter(current: Step, answers: Answers, isAlone: boolean): Step {
  const isAsked = (step: Step) =>
    (step !== 'HospitalDependentChoice' || !isAlone) &&
    (step !== 'HospitalChildbirthComplicationChoice' ||
      answers.hospitalizationDeclarationType === 'child_birth')
  return ORDER.slice(ORDER.indexOf(current) + 1).find(isAsked) ?? 'HospitalFinish'
}

/** What is sent, or nothing while an answer is missing. */
export function toDeclaration(answers: Answers, t: BeT): NewHospitalizationDeclaration | undefined {
  const { hospitalizationDeclarationType: type, dependent, hospital, plannedDate, roomType } = answers
  const description = descriptionOf(answers, t)
  if (!type || !dependent || !hospital || !description || !plannedDate || !roomType) return undefined
  return {
    dependentId: dependent.user.id,
    hospitalId: hospital.hospitalId,
    hospitalizationDeclarationType: type,
    description,
    // The member may have gone back and chosen another kind.
    accidentCircumstance: type === 'accident' ? answers.accidentCircumstance : undefined,
    plannedDate,
    roomType,
  }
}

import type { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { neededContext } from '@/foundation/neededContext'
import type { DistanceSetup, EyeProfile, Step } from './steps'

export interface EyeTest {
  distanceSetupType: DistanceSetup
  setDistanceSetupType(type: DistanceSetup): void
  distanceSetupTutorialSeen: boolean
  setDistanceSetupTutorialSeen(isSeen: boolean): void

  /** Only until the first answer of the server, or its failure. */
  isLoadingMedicalProfile: boolean
  /** What the member's profile holds, with this run's answers over it. */
  medicalProfile: EyeProfile
  userNeedsYearlyCheckup: boolean
  /** Each asked trait gets an answer: true for the chosen ones. It is sent at once. */
  answerMedicalTraits(chosen: readonly MedicalProfileTrait[], asked: readonly MedicalProfileTrait[]): void
  /** Hides stored answers too. */
  resetMedicalTraits(asked: readonly MedicalProfileTrait[]): void

  /** Of the whole test: both eyes passed. */
  hasPassed: boolean | undefined
  setHasPassed(hasPassed: boolean): void

  /** Each step calls it once it is done. It does nothing when the member has left that step meanwhile. */
  goOn(from: Step): void
  /** Closes the whole test: the member is where they opened it. */
  leave(): void
  /** A technical problem ends the test: no result, and no event. */
  fail(): void
  /** From the beginning; known answers aren't asked again. */
  restart(): void
  /** The map takes the place of the whole test. */
  findOphthalmologist(): void
}

export const [EyeTestContext, useAcuityContext] = neededContext<EyeTest>(
  'useAcuityContext() belongs to the steps of the eye test',
)

// Which step follows which. A question whose answer is known is left out.
import { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import type { EyeTestSteps } from './feature'

const Trait = MedicalProfileTrait

export type Step = keyof EyeTestSteps

/** What is known of the member's eyes, by trait. */
export type EyeProfile = Partial<Record<string, boolean>>

/** "auto", by the camera, is for staff: no page offers it. */
export type DistanceSetup = 'heelToToe' | 'manual' | 'auto'

export interface Facts {
  profile: EyeProfile
  /** One turning E; without it, rows of letters. */
  isRotatingE: boolean
  hasHeelToToeStory: boolean
  distanceSetup: DistanceSetup
  /** The pages on shoes and phone needn't come again. */
  hasSeenTutorial: boolean
}

/** Follow-up in the family counts, as diabetes does. Diabetes in the family and lenses alone don't. */
const needsInPersonCheckup = (profile: EyeProfile) =>
  [Trait.NeedForOphtalmologistFollowUp, Trait.FamilyNeedForOphtalmologistFollowUp, Trait.Diabetes].some(
    (trait) => profile[trait] === true,
  )

export const wearsLenses = (profile: EyeProfile) =>
  profile[Trait.Glasses] === true || profile[Trait.ContactLenses] === true

const isKnown = (profile: EyeProfile, trait: string) => profile[trait] !== undefined

/** Whether the member passes a step without seeing it. */
function isSkipped(step: Step, { profile, hasSeenTutorial }: Facts) {
  switch (step) {
    case 'AcuitySurveyEyesight':
      return isKnown(profile, Trait.Glasses)
    case 'AcuitySurveyNeedFollowUp':
      return isKnown(profile, Trait.NeedForOphtalmologistFollowUp)
    case 'AcuitySurveyDiabetes':
      return isKnown(profile, Trait.Diabetes) || needsInPersonCheckup(profile)
    case 'AcuitySurveyConclusions':
      return !needsInPersonCheckup(profile)
    case 'AcuitySetupGlasses':
      return !wearsLenses(profile)
    case 'AcuityHeelToToeStory':
    case 'AcuitySetupRemoveShoes':
    case 'AcuitySetupPhoneVertical':
      return hasSeenTutorial
    default:
      return false
  }
}

function next(step: Step, facts: Facts): Step {
  const { isRotatingE, hasHeelToToeStory, distanceSetup } = facts
  switch (step) {
    case 'AcuityIntroduction':
      return 'AcuitySurveyEyesight'
    case 'AcuitySurveyEyesight':
      return 'AcuitySurveyNeedFollowUp'
    case 'AcuitySurveyNeedFollowUp':
      return 'AcuitySurveyDiabetes'
    case 'AcuitySurveyDiabetes':
      return 'AcuitySurveyConclusions'
    case 'AcuitySurveyConclusions':
      return 'AcuitySetupGlasses'
    case 'AcuitySetupGlasses':
      return isRotatingE ? 'AcuityPrepareRotatingTest' : 'AcuityChooseDistanceSetupFlow'
    case 'AcuityPrepareRotatingTest':
      return 'AcuityChooseDistanceSetupFlow'
    case 'AcuityChooseDistanceSetupFlow':
      if (distanceSetup === 'auto') return 'AcuityPrepareDistanceAutomatic'
      if (distanceSetup === 'manual') return 'AcuitySetupPhoneVertical'
      return hasHeelToToeStory ? 'AcuityHeelToToeStory' : 'AcuitySetupRemoveShoes'
    case 'AcuityHeelToToeStory':
    case 'AcuitySetupRemoveShoes':
      return 'AcuitySetupShoeSize'
    case 'AcuitySetupShoeSize':
      return 'AcuitySetupPhoneVertical'
    case 'AcuitySetupPhoneVertical':
      return 'AcuitySetupDistanceManual'
    case 'AcuityPrepareDistanceAutomatic':
      return 'AcuitySetupDistanceAutomatic'
    case 'AcuitySetupDistanceManual':
    case 'AcuitySetupDistanceAutomatic':
      return isRotatingE ? 'AcuityRotatingTestFlow' : 'AcuitySnellenTestFlow'
    default:
      return 'AcuityResults'
  }
}

export function stepAfter(step: Step, facts: Facts): Step {
  const following = next(step, facts)
  return isSkipped(following, facts) ? stepAfter(following, facts) : following
}

/** These are over once they are done: the next step takes their place, and Back doesn't lead to them. */
export const isReplaced = (step: Step) =>
  ['AcuityHeelToToeStory', 'AcuitySetupDistanceManual', 'AcuitySetupDistanceAutomatic'].includes(step)

/** Before and after, nothing can fail any more. */
export const isUnderWay = (step: Step) =>
  !['AcuityIntroduction', 'AcuityResults', 'AcuityError'].includes(step)

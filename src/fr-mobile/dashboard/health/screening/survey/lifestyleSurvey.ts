// The survey of one member. It names its texts by keys, so it follows a change of language by itself.
import { useMemo } from 'react'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { useT } from '../../../../typed'
import { useBabyFirstName } from './babyFirstName'
import { useIsPreventionAssessmentRevamp2024 } from './memberFacts'
import { questionsOf, type SurveyQuestion } from './questions'
import { surveyText, type SurveyTextKey } from './surveyText'
import { CATEGORIES, type CategoryId } from './types'

export interface CategoryIntro {
  title: SurveyTextKey
  buttonTitle: SurveyTextKey
  gradient:
    'pink-to-blue-header' | 'yellow-to-orange-header' | 'green-to-blue-header' | 'yellow-to-green-header'
  /** How the mascot stands beside it in the survey of 2024. */
  mascot: 'gym' | 'chef' | 'sleepy' | 'blink-alt' | 'heartHands' | 'wink'
}

export interface SurveyCategory {
  id: CategoryId
  name: SurveyTextKey
  /** The questions on prevention come without. */
  intro?: CategoryIntro
  questions: readonly SurveyQuestion[]
}

const LOOKS: Partial<Record<CategoryId, Pick<CategoryIntro, 'gradient' | 'mascot'>>> = {
  physicalActivity: { gradient: 'pink-to-blue-header', mascot: 'gym' },
  diet: { gradient: 'yellow-to-orange-header', mascot: 'chef' },
  sleep: { gradient: 'green-to-blue-header', mascot: 'sleepy' },
  mentalHealth: { gradient: 'yellow-to-green-header', mascot: 'blink-alt' },
  baby: { gradient: 'yellow-to-green-header', mascot: 'heartHands' },
  woman: { gradient: 'yellow-to-green-header', mascot: 'wink' },
}

interface Asked {
  gender?: string | null
  hasBaby?: boolean
  isRevamp2024: boolean
}

function introOf(id: CategoryId, isRevamp2024: boolean): CategoryIntro | undefined {
  const look = LOOKS[id]
  if (!look) return undefined
  const version = id === 'mentalHealth' ? (isRevamp2024 ? '.revamp2024' : '.legacy') : ''
  return {
    ...look,
    title: surveyText(id, `intro.title${version}`),
    buttonTitle: surveyText(id, 'intro.cta'),
  }
}

/** The categories that a member is asked, in this order. */
export function surveyOf({ gender, hasBaby, isRevamp2024 }: Asked): SurveyCategory[] {
  const isAsked = (id: CategoryId) => {
    if (id === 'baby') return isRevamp2024 && hasBaby === true
    if (id === 'woman') return isRevamp2024 && gender === 'F'
    return true
  }
  return CATEGORIES.filter(isAsked).map((id) => ({
    id,
    name: surveyText(id, 'name'),
    intro: introOf(id, isRevamp2024),
    questions: questionsOf[id],
  }))
}

/** The member's own. The baby's questions join it once the family has loaded. */
export function useLifestyleSurvey() {
  const { guessGender: gender } = useCurrentUser()
  // Its questions name the baby.
  const hasBaby = Boolean(useBabyFirstName())
  const isRevamp2024 = useIsPreventionAssessmentRevamp2024()
  return useMemo(() => surveyOf({ gender, hasBaby, isRevamp2024 }), [gender, hasBaby, isRevamp2024])
}

/** Gives the lookup of the survey's texts: it agrees with the member's gender, and names the baby. */
export function useSurveyTexts() {
  const t = useT()
  const { guessGender: gender } = useCurrentUser()
  const babyFirstName = useBabyFirstName()
  return useMemo(
    () => (key: SurveyTextKey) => t(key, { context: gender, gender, babyFirstName }),
    [t, gender, babyFirstName],
  )
}

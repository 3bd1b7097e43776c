// What follows from the score of each category. Its texts are keys: see `useSurveyTexts`.
import { MedicalConversationSpecialty, MedicalConversationTopic } from '@/api-sdk/clinic/enums'
import { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { surveyText, type SurveyTextKey } from './surveyText'
import type { ScoredCategoryId } from './types'

export interface ScoredCategory {
  id: ScoredCategoryId
  name: SurveyTextKey
  /** In the survey of 2023: before its questions, beside its score and its professional. */
  picture: string
  /** Beside a result of the survey of 2024. */
  emoji: string
  /** How the results call it. */
  resultName: SurveyTextKey
  scoreTrait: MedicalProfileTrait
  topic: MedicalConversationTopic
  specialty: MedicalConversationSpecialty
  goal: SurveyTextKey
  /** What a professional writes first, with the placeholders "{NAME}", "{SPECIALTY}" and "{BABY_FIRST_NAME}". */
  conversationStarters: SurveyTextKey[]
  /** Of two equal scores, the higher priority comes first. */
  priority: number
}

type Facts = Pick<ScoredCategory, 'picture' | 'emoji' | 'scoreTrait' | 'topic' | 'specialty' | 'priority'>

function scored(id: ScoredCategoryId, facts: Facts, starters: readonly string[]): ScoredCategory {
  return {
    id,
    ...facts,
    name: surveyText(id, 'name'),
    resultName: surveyText(id, 'result.name'),
    goal: surveyText(id, 'goal'),
    conversationStarters: starters.map((place) => surveyText(id, `conversationStarters.${place}`)),
  }
}

const { Physiotherapy, Dietetics, Psychology, Childcare, Gynecology } = MedicalConversationSpecialty
const { MuscleJointPain, Nutrition, Sleep, Stress, ChildCare, WomanHealth } = MedicalConversationTopic
const { PhysicalActivityScore, DietScore, SleepScore, MentalHealthScore, BabyScore, WomanScore } =
  MedicalProfileTrait
const three = ['first', 'second', 'third']

export const SCORED_CATEGORIES: Record<ScoredCategoryId, ScoredCategory> = {
  physicalActivity: scored(
    'physicalActivity',
    {
      picture: '👟',
      emoji: '💪',
      scoreTrait: PhysicalActivityScore,
      topic: MuscleJointPain,
      specialty: Physiotherapy,
      priority: 1,
    },
    three,
  ),
  diet: scored(
    'diet',
    {
      picture: '🥗',
      emoji: '🥕',
      scoreTrait: DietScore,
      topic: Nutrition,
      specialty: Dietetics,
      priority: 3,
    },
    [...three, 'fourth'],
  ),
  sleep: scored(
    'sleep',
    { picture: '🌙', emoji: '🛏️', scoreTrait: SleepScore, topic: Sleep, specialty: Psychology, priority: 2 },
    three,
  ),
  mentalHealth: scored(
    'mentalHealth',
    {
      picture: '🧘',
      emoji: '🫤',
      scoreTrait: MentalHealthScore,
      topic: Stress,
      specialty: Psychology,
      priority: 4,
    },
    three,
  ),
  baby: scored(
    'baby',
    {
      picture: '🧘',
      emoji: '👶',
      scoreTrait: BabyScore,
      topic: ChildCare,
      specialty: Childcare,
      priority: 5,
    },
    three,
  ),
  woman: scored(
    'woman',
    {
      picture: '🧘',
      emoji: '♀️',
      scoreTrait: WomanScore,
      topic: WomanHealth,
      specialty: Gynecology,
      priority: 5,
    },
    three,
  ),
}

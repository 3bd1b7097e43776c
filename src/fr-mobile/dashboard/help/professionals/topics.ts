import {
  MedicalConversationSpecialty as Specialty,
  MedicalConversationTopic as Topic,
} from '@/api-sdk/clinic/enums'
import type { TriageItem } from '@/shared/clinic/TriageItem'
import type { FrT } from '../../../typed'

export type FrTriageItem = TriageItem<
  'TriageMedicalConversationPrescription' | 'TriageMedicalConversationHealthInsurance'
>

type Goal = 'stress' | 'mood' | 'couple' | 'loseWeight' | 'eatWell'

/** Every topic, in the order of the list. Links and the triage flag name them by their keys. */
export function getItemsForTriage(t: FrT): FrTriageItem[] {
  const goal = (name: Goal) => ({
    title: t(`app:triage.goals.${name}.title`),
    message: t(`app:triage.goals.${name}.message`),
  })
  const items = {
    general_medicine: {
      visual: 'Stethoscope',
      specialty: Specialty.GeneralMedicine,
      topic: Topic.GeneralMedicine,
      modalities: ['chat', 'video'],
      displayEmergencySection: true,
    },
    pediatrics: {
      visual: 'Children',
      specialty: Specialty.Pediatrics,
      modalities: ['chat', 'video'],
      displayEmergencySection: true,
    },
    woman_health: {
      visual: 'Lotus',
      specialty: Specialty.Gynecology,
      topic: Topic.WomanHealth,
      modalities: ['chat'],
    },
    childcare: {
      visual: 'BabyBottle',
      specialty: Specialty.Childcare,
      topic: Topic.ChildCare,
      modalities: ['chat'],
    },
    muscle_joint_pain: {
      visual: 'Bandaid',
      specialty: Specialty.Physiotherapy,
      topic: Topic.MuscleJointPain,
      modalities: ['chat'],
    },
    mental_wellbeing: {
      visual: 'Brain',
      specialty: Specialty.Psychology,
      topic: Topic.Stress,
      modalities: ['chat', 'therapy'],
      suggestedGoals: [goal('stress'), goal('mood'), goal('couple')],
      displayEmergencySection: true,
    },
    sleep: {
      visual: 'MoonSleepy',
      specialty: Specialty.Psychology,
      topic: Topic.Sleep,
      modalities: ['chat', 'therapy'],
      displayEmergencySection: true,
    },
    nutrition: {
      visual: 'Carrot',
      specialty: Specialty.Dietetics,
      topic: Topic.Nutrition,
      modalities: ['chat'],
      suggestedGoals: [goal('loseWeight'), goal('eatWell')],
    },
    optic: { visual: 'Glasses', specialty: Specialty.Optician, modalities: ['chat'] },
    prescription: { visual: 'Pill', screen: 'TriageMedicalConversationPrescription' },
    health_insurance: { visual: 'UmbrellaHeart', screen: 'TriageMedicalConversationHealthInsurance' },
  } satisfies Record<string, Omit<FrTriageItem, 'key' | 'title'>>
  const keys = Object.keys(items) as (keyof typeof items)[]
  return keys.map((key) => ({ key, title: t(`app:triage.topics.${key}`), ...items[key] }))
}

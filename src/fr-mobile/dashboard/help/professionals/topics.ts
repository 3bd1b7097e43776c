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
  return [
    {
      key: 'general_medicine',
      title: t('app:triage.topics.general_medicine'),
      visual: 'Stethoscope',
      specialty: Specialty.GeneralMedicine,
      topic: Topic.GeneralMedicine,
      modalities: ['chat', 'video'],
      displayEmergencySection: true,
    },
    {
      key: 'pediatrics',
      title: t('app:triage.topics.pediatrics'),
      visual: 'Children',
      specialty: Specialty.Pediatrics,
      modalities: ['chat', 'video'],
      displayEmergencySection: true,
    },
    {
      key: 'woman_health',
      title: t('app:triage.topics.woman_health'),
      visual: 'Lotus',
      specialty: Specialty.Gynecology,
      topic: Topic.WomanHealth,
      modalities: ['chat'],
    },
    {
      key: 'childcare',
      title: t('app:triage.topics.childcare'),
      visual: 'BabyBottle',
      specialty: Specialty.Childcare,
      topic: Topic.ChildCare,
      modalities: ['chat'],
    },
    {
      key: 'muscle_joint_pain',
      title: t('app:triage.topics.muscle_joint_pain'),
      visual: 'Bandaid',
      specialty: Specialty.Physiotherapy,
      topic: Topic.MuscleJointPain,
      modalities: ['chat'],
    },
    {
      key: 'mental_wellbeing',
      title: t('app:triage.topics.mental_wellbeing'),
      visual: 'Brain',
      specialty: Specialty.Psychology,
      topic: Topic.Stress,
      modalities: ['chat', 'therapy'],
      suggestedGoals: [goal('stress'), goal('mood'), goal('couple')],
      displayEmergencySection: true,
    },
    {
      key: 'sleep',
      title: t('app:triage.topics.sleep'),
      visual: 'MoonSleepy',
      specialty: Specialty.Psychology,
      topic: Topic.Sleep,
      modalities: ['chat', 'therapy'],
      displayEmergencySection: true,
    },
    {
      key: 'nutrition',
      title: t('app:triage.topics.nutrition'),
      visual: 'Carrot',
      specialty: Specialty.Dietetics,
      topic: Topic.Nutrition,
      modalities: ['chat'],
      suggestedGoals: [goal('loseWeight'), goal('eatWell')],
    },
    {
      key: 'optic',
      title: t('app:triage.topics.optic'),
      visual: 'Glasses',
      specialty: Specialty.Optician,
      modalities: ['chat'],
    },
    {
      key: 'prescription',
      title: t('app:triage.topics.prescription'),
      visual: 'Pill',
      screen: 'TriageMedicalConversationPrescription',
    },
    {
      key: 'health_insurance',
      title: t('app:triage.topics.health_insurance'),
      visual: 'UmbrellaHeart',
      screen: 'TriageMedicalConversationHealthInsurance',
    },
  ]
}

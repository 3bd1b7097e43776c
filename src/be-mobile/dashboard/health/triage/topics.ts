import { useCallback } from 'react'
import type { Capabilities } from '@/api-sdk/be/records/user'
import {
  MedicalConversationSpecialty as Specialty,
  MedicalConversationTopic as Topic,
} from '@/api-sdk/clinic/enums'
import type { IconName } from '@/design-system'
import type { HostRoutes } from '@/shared/clinic/routes'
import { useT, type BeT } from '../../../typed'

export interface HealthTopic {
  visual: IconName
  /** Only for members who have the wellbeing specialists. */
  wellbeing: boolean
  proposeChat: boolean
  proposeConsultation?: boolean
  proposeTherapy?: boolean
  /** Who answers the chat, unless it is a doctor. */
  availableSpecialists?: 'psychologist' | 'dietitian' | 'physiotherapist'
  specialty: Specialty
  topic?: Topic
  /** A chat's first lines, in place of the usual ones. */
  customIntroOverride?: 'mind' | 'food'
  goals?: ('loseWeight' | 'eatWell' | 'relax' | 'switchOff')[]
}

const body = { wellbeing: false, proposeChat: true, proposeConsultation: true }
const general = { ...body, specialty: Specialty.GeneralMedicine, topic: Topic.GeneralMedicine }
const physiotherapy = {
  ...body,
  availableSpecialists: 'physiotherapist',
  specialty: Specialty.Physiotherapy,
  topic: Topic.MuscleJointPain,
} as const
const psychology = {
  wellbeing: true,
  proposeChat: true,
  availableSpecialists: 'psychologist',
  specialty: Specialty.Psychology,
} as const
const mind = {
  ...psychology,
  proposeTherapy: true,
  topic: Topic.Stress,
  customIntroOverride: 'mind',
} as const

/** In the order of the list. */
const topics = {
  general: { ...general, visual: 'Stethoscope' },
  skin: { ...general, visual: 'Hand' },
  child: { ...body, visual: 'Children', specialty: Specialty.Pediatrics },
  woman: { ...body, visual: 'Lotus', specialty: Specialty.Gynecology, topic: Topic.WomanHealth },
  pain: { ...physiotherapy, visual: 'Bandaid' },
  sleep: { ...psychology, visual: 'MoonSleepy', topic: Topic.Sleep },
  nutrition: {
    visual: 'Carrot',
    wellbeing: true,
    proposeChat: true,
    availableSpecialists: 'dietitian',
    specialty: Specialty.Dietetics,
    topic: Topic.Nutrition,
    customIntroOverride: 'food',
    goals: ['loseWeight', 'eatWell'],
  },
  stress: { ...mind, visual: 'Flash', goals: ['relax', 'switchOff'] },
  mood: { ...mind, visual: 'Brain' },
  family: { ...mind, visual: 'HeartStroke' },
  sport: { ...physiotherapy, visual: 'Dumbbells' },
  travel: { ...general, visual: 'World' },
} satisfies Record<string, HealthTopic>

export type TopicKey = keyof typeof topics
export const TOPICS: Record<TopicKey, HealthTopic> = topics
const KEYS = Object.keys(topics) as TopicKey[]

export const offeredTopics = (capabilities: Pick<Capabilities, 'wellbeingSpecialists'> | undefined) =>
  capabilities ? KEYS.filter((key) => capabilities.wellbeingSpecialists || !TOPICS[key].wellbeing) : []

export const topicTitle = (key: TopicKey, t: BeT) => t(`app:healthTab.medicalChat.triage.topics.${key}`)

/** "psychologists", for the middle of a sentence. */
export const expertsOf = ({ availableSpecialists }: HealthTopic, t: BeT) =>
  availableSpecialists &&
  t(`medicalChat:hpProfile.specialties.${availableSpecialists}.male_plural`).toLowerCase()

const goalsOf = ({ goals }: HealthTopic, t: BeT) =>
  goals?.map((name) => ({
    title: t(`app:healthTab.medicalChat.triage.goals.${name}.title`),
    message: t(`app:healthTab.medicalChat.triage.goals.${name}.message`),
  }))

/** The new conversation that a topic opens. */
export function conversationAbout(key: TopicKey, t: BeT): HostRoutes['MedicalConversation'] {
  const item = TOPICS[key]
  const { specialty, topic, visual, customIntroOverride: override } = item
  const title = override
    ? t(`app:healthTab.medicalChat.triage.customIntro.${override}.title`)
    : topicTitle(key, t)
  const paragraph = override
    ? t(`app:healthTab.medicalChat.triage.customIntro.${override}.content`, { specialty: expertsOf(item, t) })
    : t('app:healthTab.medicalChat.triage.customIntro.content')
  return {
    specialty,
    topic,
    customIntro: { visual, title, content: { paragraph } },
    suggestedGoals: goalsOf(item, t),
  }
}

/** The topics as the clinic's own screens read them. */
export function useItemsForTriage() {
  const t = useT()
  return useCallback(
    () =>
      KEYS.map((key) => ({
        ...TOPICS[key],
        key,
        title: topicTitle(key, t),
        suggestedGoals: goalsOf(TOPICS[key], t),
      })),
    [t],
  )
}

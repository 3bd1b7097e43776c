import type { CollectedTrait } from '../../../src/api-sdk/fr/medicalProfile'
import { day } from '../../http'
import { LIFESTYLE_SOURCE } from '../medical-profile/lifestyleTraits'
import type { Written } from './sampleItems'

const DAYS_SHOWN = 30

/** The programme of each space that has one. */
const programs: Partial<Record<string, string>> = { 'back-pain': 'back-pain', baby: 'baby-sleep' }

const invitation: Written = {
  id: 531,
  cardStyle: 'prevention_assessment',
  title: { fr: 'Faites le point sur vos habitudes', en: 'Take stock of your habits' },
}

/** It invites whoever hasn't answered the lifestyle screening, and then names what that recommended, for a month. */
export function screeningCards(traits: CollectedTrait[]): Written[] {
  const answers = traits.filter(({ sourceType }) => sourceType === LIFESTYLE_SOURCE)
  const newest = answers.at(-1)
  if (!newest) return [invitation]
  if (newest.createdAt < day(-DAYS_SHOWN)) return []
  const isRecommended = (name: string) => (one: CollectedTrait) =>
    one.trait === `prevention_assessment_recommendation_${name}`
  // The app names the space first. An earlier screening may have told of a concern that has gone.
  const last = answers.slice(answers.findLastIndex(isRecommended('space')))
  const valueOf = (name: string) => last.find(isRecommended(name))?.properties.value
  const isProgram = valueOf('is_program') === true
  return [
    {
      // Each screening brings a card of its own, whatever became of the earlier one.
      id: 5_000_000 + answers.length,
      cardStyle: 'prevention_assessment_recommendation',
      title: { fr: 'Notre conseil pour vous', en: 'Our advice for you' },
      meta: {
        recommendationSpace: valueOf('space'),
        recommendationProgram: isProgram,
        // The tab doesn't recommend it a second time.
        ...(isProgram && { healthProgramSlug: programs[String(valueOf('space'))] }),
        recommendationConcern: valueOf('concern') ?? null,
      },
    },
  ]
}

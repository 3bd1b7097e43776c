import type { FrT } from '../../../../typed'

/** What the lifestyle screening recommended, in the server's words. */
export interface Recommendation {
  slug: string | undefined
  isProgram: boolean
  concern: string | undefined
}

interface Names {
  firstName: string | null | undefined
  babyFirstName: string | undefined
}

const PREFIX = 'app:lifeStyleScreeningRecommendationForYouCard'
const CONCERNS = [
  'diet',
  'sleep',
  'development',
  'cycle',
  'pain',
  'contraception',
  'pregnancy',
  'menopause',
] as const

/** Nothing when it would name somebody or a concern that we don't know. */
function titleOf({ slug, isProgram, concern }: Recommendation, names: Names, t: FrT) {
  const firstName = names.firstName || undefined
  const { babyFirstName } = names
  const known = CONCERNS.find((one) => one === concern)
  const topic = known && t(`${PREFIX}.concern.${known}`)
  switch (slug) {
    case 'baby':
      if (!babyFirstName) return undefined
      if (isProgram) return t(`${PREFIX}.title.baby.program`, { babyFirstName })
      return topic && t(`${PREFIX}.title.baby.space`, { babyFirstName, concern: topic })
    case 'back-pain':
      return firstName && t(`${PREFIX}.title.back-pain.${isProgram ? 'program' : 'space'}`, { firstName })
    case 'woman':
      return topic && t(`${PREFIX}.title.woman`, { concern: topic })
    case 'sleep':
      return firstName && t(`${PREFIX}.title.sleep`, { firstName })
    case 'mind':
    case 'nutrition':
      return t(`${PREFIX}.title.${slug}`)
  }
}

const SPACES = ['baby', 'back-pain', 'mind', 'woman', 'sleep', 'nutrition']

/** Nothing for a space that this version of the app has no words for. Without a title, the item's own is shown. */
export function recommendationToCopy(recommendation: Recommendation, names: Names, t: FrT) {
  const { slug, isProgram } = recommendation
  if (!slug || !SPACES.includes(slug)) return undefined
  const program = isProgram && (slug === 'baby' || slug === 'back-pain') && slug
  return {
    title: titleOf(recommendation, names, t),
    subtitle: program ? t(`${PREFIX}.subtitle.program.${program}`) : t(`${PREFIX}.subtitle.space`),
  }
}

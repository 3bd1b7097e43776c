import type { ForYouItem } from '@/api-sdk/fr/forYou'
import { asFields, asText } from '@/shared/common-mobile/notifications/values'
import { ctasOf, isAppLink, isWebAddress } from '../for-you/actions'
import { CardComponents } from '../for-you/CardComponents'

/** What waits for the member stands on top, what the editors put forward above the health spaces. */
const PLACES: Partial<Record<string, 'urgent' | 'featured'>> = {
  proactive_care_notification: 'urgent',
  error: 'urgent',
  warning: 'urgent',
  billing_recovery: 'urgent',
  standalone_video: 'featured',
  birthday: 'featured',
  dato: 'featured',
  prevention_assessment: 'featured',
  prevention_assessment_recommendation: 'featured',
  walking_challenge: 'featured',
}

/** Those that this version of the app has a card for, and that lead somewhere if they say so. */
export const drawableItems = (items: ForYouItem[] = [], routeNames: ReadonlySet<string>) =>
  items.filter(
    (item) =>
      Object.hasOwn(CardComponents, item.cardStyle) &&
      ctasOf(item).every(
        ({ action }) => !action || isWebAddress(action) || isAppLink(action) || routeNames.has(action),
      ),
  )

export const groupItems = (items: ForYouItem[]) => ({
  urgent: items.filter(({ cardStyle }) => PLACES[cardStyle] === 'urgent'),
  featured: items.filter(({ cardStyle }) => PLACES[cardStyle] === 'featured'),
  default: items.filter(({ cardStyle }) => !PLACES[cardStyle]),
})

/** A programme that has a card of its own needn't be recommended as well. */
export const withoutPromoted = <Program extends { slug: string }>(programs: Program[], items: ForYouItem[]) =>
  programs.filter(({ slug }) => items.every(({ meta }) => asText(asFields(meta)?.healthProgramSlug) !== slug))

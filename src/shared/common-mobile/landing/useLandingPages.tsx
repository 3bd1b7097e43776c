/*
 * Builds the slides for the landing screen from the caller's translations, with icons that are the
 * same for every caller. The member count follows the current language and goes into the second
 * message only.
 */
import { Text } from '@/design-system'
import { useLanguage, type Translate } from '@/foundation/texts'
import type { LandingPage } from './LandingSlide'
import { memberCount } from './memberCount'

/**
 * Lists the texts that a caller's `t` has to know. `Key` leaves room for the others it knows.
 */
type SlideKey = `app:landing.slideshow.${'first' | 'second'}.${'title' | 'message'}`

/**
 * Gives the `emphasis` tag in a message its look, for both slides alike.
 */
export const slideTags = { emphasis: <Text weight="medium" color="grey900" /> }

/** The two welcome slides, in the words of the country whose `t` it gets. */
export function useLandingPages<Key extends string>(t: Translate<Key | SlideKey>): LandingPage[] {
  const userCount = memberCount(useLanguage())
  return [
    {
      icon: { visual: 'UmbrellaHeart', variant: 'green-to-blue' },
      title: t('app:landing.slideshow.first.title'),
      message: t.rich('app:landing.slideshow.first.message', slideTags),
    },
    {
      icon: { visual: 'RaisingHands', variant: 'pink-to-blue' },
      title: t('app:landing.slideshow.second.title'),
      message: t.rich('app:landing.slideshow.second.message', slideTags, { userCount }),
    },
  ]
}

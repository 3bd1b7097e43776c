import { Text } from '@/design-system'
import type { LandingPage } from '@/shared/common-mobile/landing/LandingSlide'
import { memberCount } from '@/shared/common-mobile/landing/memberCount'
import { useLocale } from '@/shared/foundation/texts'
import { useT } from '../typed'

const tags = { emphasis: <Text weight="medium" color="grey900" /> }

export function usePages(): LandingPage[] {
  const t = useT()
  const userCount = memberCount(useLocale())
  return [
    {
      icon: { visual: 'UmbrellaHeart', variant: 'green-to-blue' },
      title: t('app:landing.slideshow.first.title'),
      message: t.rich('app:landing.slideshow.first.message', tags),
    },
    {
      icon: { visual: 'RaisingHands', variant: 'pink-to-blue' },
      title: t('app:landing.slideshow.second.title'),
      message: t.rich('app:landing.slideshow.second.message', tags, { userCount }),
    },
  ]
}

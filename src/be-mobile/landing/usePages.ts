/*
 * Builds the landing slides by pairing a fixed icon with texts found by the slide's name.
 */
import type { LandingPage } from '@/shared/common-mobile/landing/LandingSlide'
import { memberCount } from '@/shared/common-mobile/landing/memberCount'
import { slideTags } from '@/shared/common-mobile/landing/useLandingPages'
import { useLanguage } from '@/foundation/texts'
import { useT } from '../typed'

/**
 * The name is part of the text key: `first` reads `app:landing.slideshow.first.title`. `as const`
 * keeps the names literal, so the compiler can check those keys.
 */
const SLIDES = [
  ['first', { visual: 'UmbrellaHeart', variant: 'green-to-blue' }],
  ['second', { visual: 'MedicalChat', variant: 'orange-to-purple' }],
  ['third', { visual: 'RoundedHelp', variant: 'blue-to-pink' }],
  ['fourth', { visual: 'RaisingHands', variant: 'pink-to-blue' }],
] as const

export function usePages(): LandingPage[] {
  const t = useT()
  const userCount = memberCount(useLanguage())
  return SLIDES.map(([slide, icon]) => ({
    icon,
    title: t(`app:landing.slideshow.${slide}.title`),
    message: t.rich(`app:landing.slideshow.${slide}.message`, slideTags, { userCount }),
  }))
}

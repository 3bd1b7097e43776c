import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../../links/memberLink'

interface Routes {
  EyewearFindRightSizeStoryModal: undefined
}

/** Where a frame tells its size, and what the three numbers mean. */
export const sizeGuide: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyewearFindRightSizeStoryModal: { load: () => import('./EyewearFindRightSizeStoryScreen'), as: 'modal' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('eyewearSizeHelpLink', '/eyewear/size-help', { name: 'EyewearFindRightSizeStoryModal' }),
  ],
}

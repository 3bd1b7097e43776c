import type { Feature } from '@/shared/common-mobile/app/feature'

export const developer: Feature<{ OndrelShowcase: undefined }> = {
  when: 'always',
  routes: { OndrelShowcase: () => import('./OndrelShowcaseScreen') },
}

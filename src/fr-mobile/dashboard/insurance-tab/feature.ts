import type { Feature } from '@/shared/common-mobile/app/feature'
import { SHOULD_DISPLAY_INSURANCE_TAB_BADGE } from './badge'

export const insuranceTab: Feature<{ InsuranceTab: undefined }> = {
  routes: { InsuranceTab: { load: () => import('./InsuranceTabScreen'), in: 'Dashboard', aliases: ['CarnetTab'] } },
  signOut: [SHOULD_DISPLAY_INSURANCE_TAB_BADGE],
}

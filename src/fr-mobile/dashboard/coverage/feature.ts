import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import type { IconName } from '@/design-system'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../links/memberLink'
import type { CoverageCategory } from './categories/categories'
import type { PlanVersion } from '../../policy/useMyCoverage'

export interface CoverageParams {
  coverageSearchQuery?: string
  /** The icon of the button that leaves, such as "Close". */
  leftIcon?: IconName
  trackingName?: string
  /** Either of these hides, on the screens opened from here, whatever leads out of the coverage table. */
  onboarding?: boolean
  noFeatureRedirection?: boolean
}

interface Routes {
  Coverage: CoverageParams | undefined
  CoverageCategoryListV2: PlanVersion &
    Pick<CoverageParams, 'noFeatureRedirection'> & { companyDisplayName?: string }
  CoverageCategoryDetailV2: {
    coverageCategory: CoverageCategory
    coverageCategoryItems: HealthGuaranteeV2[]
    alternativeMedicineGuarantees: HealthGuaranteeV2[]
  }
  /** `modal` is a key of `HELP_PAGES`. */
  TemplatedTextModal: { modal: string }
}

const links = [
  memberLink('coverageLink', '/coverage', ({ query }) => ({
    name: 'Coverage',
    params: { coverageSearchQuery: query.get('coverageSearchQuery') || undefined },
  })),
]

export const coverage: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    Coverage: { load: () => import('./CoverageScreen'), aliases: ['CoverageNavigator'] },
    CoverageCategoryListV2: () => import('./categories/CoverageCategoryListScreen'),
    CoverageCategoryDetailV2: {
      load: () => import('./categories/CoverageCategoryDetailScreen'),
      trackingId: ({ coverageCategory }) => coverageCategory.name,
    },
    TemplatedTextModal: { load: () => import('./TemplatedTextModalScreen'), getId: ({ modal }) => modal },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links,
}

import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'
import type { LoginRoute } from '@/shared/common-mobile/sign-in/feature'
import type { CoverageCategory } from './categories/categories'
import type { PlanVersion } from './useMyCoverage'

export interface CoverageParams {
  coverageSearchQuery?: string
  /** The icon of the button that leaves, such as "Close". */
  leftIcon?: string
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

const links: DeeplinkHandlerEntry<Routes & LoginRoute>[] = [
  {
    name: 'coverageLink',
    path: '/coverage',
    open({ loggedIn, query, navigate }) {
      const coverageSearchQuery = query.get('coverageSearchQuery')
      const params = coverageSearchQuery ? { coverageSearchQuery } : {}
      if (loggedIn) navigate('Coverage', params)
      else navigate('Login', { navigateTo: { name: 'Coverage', params } })
    },
  },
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

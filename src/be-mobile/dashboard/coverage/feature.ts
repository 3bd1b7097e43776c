import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../links/memberLink'
import type { CoverageFlags } from './catalogue/coverageItem'
import { coverageItemIds, type CoverageItemId } from './catalogue/ids'
import type { CoverageCategoryEnum } from './categories'

export interface AffiliationDelayMonths {
  affiliationDelayThresholdMonths: number
  affiliationDelayDurationMonths: number
}

interface Routes {
  Coverage: undefined
  /** `coverage` shows an option of the plan, in place of what the family has. It begins with `beneficiaryId`, or the member. */
  CoverageSearch: { searchText?: string; coverage?: CoverageFlags; beneficiaryId?: Id } | undefined
  CoverageSearchCategoryDetail: {
    coverageCategory: CoverageCategoryEnum
    beneficiaryId: Id
    coverage?: CoverageFlags
  }
  /** Without `beneficiaryId`, for the member. `isOption` describes what an option of the plan would cover. */
  CoverageItemDetails: { coverageItemId: CoverageItemId; beneficiaryId?: Id; isOption?: boolean }
  TravelAssistanceScreen: undefined
  CoverageNotStartedHelp: undefined
  AddDependentConfirmationAffiliationDelayModal: AffiliationDelayMonths
}

const buildCoverageDeeplinkHandlers = () => [
  memberLink('', '/coverage', { name: 'CoverageSearch' }),
  ...coverageItemIds.map((coverageItemId) =>
    memberLink('', `/coverage/${coverageItemId}`, {
      name: 'CoverageItemDetails',
      params: { coverageItemId },
    }),
  ),
]

export const coverage: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    Coverage: { load: () => import('./CoverageNavigator'), rooted: true },
    CoverageSearch: { load: () => import('./search/CoverageSearchScreen'), in: 'Coverage' },
    CoverageSearchCategoryDetail: { load: () => import('./search/CategoryDetailScreen'), in: 'Coverage' },
    CoverageItemDetails: {
      load: () => import('./item/CoverageItemDetailsScreen'),
      in: 'Coverage',
      getId: ({ coverageItemId }) => coverageItemId,
    },
    TravelAssistanceScreen: { load: () => import('./travel/TravelAssistanceScreen'), in: 'Coverage' },
    CoverageNotStartedHelp: () => import('./delays/CoverageNotStartedHelpScreen'),
    AddDependentConfirmationAffiliationDelayModal: {
      load: () => import('./delays/AffiliationDelayScreen'),
      as: 'sheet',
    },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
  links: buildCoverageDeeplinkHandlers(),
}

import { INSURANCE_PRODUCTS } from '@/api-sdk/es/enrollments'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'

interface Routes {
  Coverage: undefined
  CoverageMenuScreen: undefined
  CoverageSearchScreen: undefined
  CoverageSummaryScreen: { categoryId: string }
  CoverageDetailsScreen: { topicId: string | undefined }
  CoverageDravo: undefined
  CoverageDescription: { contentKey: string }
  TravelAssistance: undefined
}

const tirvela = (load: LoadScreen) => ({ load, onlyWith: ['kivo_tirvela'] })
const dravo = (load: LoadScreen) => ({ load, onlyWith: ['kivo_dravo'] })

export const coverage: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Coverage: { load: () => import('./CoverageScreen'), in: 'Dashboard' },
    CoverageMenuScreen: tirvela(() => import('./CoverageScreen')),
    CoverageSearchScreen: tirvela(() => import('./search/CoverageSearchScreen')),
    CoverageSummaryScreen: tirvela(() => import('./topics/CoverageSummaryScreen')),
    CoverageDetailsScreen: tirvela(() => import('./topics/CoverageDetailsScreen')),
    CoverageDravo: dravo(() => import('./CoverageScreen')),
    CoverageDescription: dravo(() => import('./dravo/CoverageDescriptionScreen')),
    TravelAssistance: {
      load: () => import('./travel/TravelAssistanceScreen'),
      onlyWith: INSURANCE_PRODUCTS,
    },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}

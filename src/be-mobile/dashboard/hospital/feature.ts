import type { Id } from '@/api-sdk/core'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'

// The answers are in the flow's context, so that none of them travels with a route.
export interface HospitalSteps {
  HospitalHome: undefined
  HospitalDependentChoice: undefined
  HospitalChildbirthComplicationChoice: undefined
  HospitalStayDuration: undefined
  HospitalDiseaseDescription: undefined
  HospitalStayDate: undefined
  HospitalRoomTypeChoice: undefined
  HospitalSearch: undefined
  HospitalSummary: undefined
  HospitalFinish: undefined
}

type Routes = HospitalSteps & {
  Hospitalization: undefined
  HospitalizationDeclarationDetails: { hospitalizationDeclarationId: Id }
}

const step = (load: LoadScreen) => ({ load, in: 'Hospitalization' })

export const hospital: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    Hospitalization: () => import('./declare/HospitalNavigator'),
    HospitalHome: step(() => import('./declare/HospitalHomeScreen')),
    HospitalDependentChoice: step(() => import('./declare/HospitalDependentChoiceScreen')),
    HospitalChildbirthComplicationChoice: step(
      () => import('./declare/HospitalChildbirthComplicationChoiceScreen'),
    ),
    HospitalStayDuration: step(() => import('./declare/HospitalStayDurationScreen')),
    HospitalDiseaseDescription: step(() => import('./declare/HospitalDiseaseDescriptionScreen')),
    HospitalStayDate: step(() => import('./declare/HospitalStayDateScreen')),
    HospitalRoomTypeChoice: step(() => import('./declare/HospitalRoomTypeChoiceScreen')),
    HospitalSearch: step(() => import('./declare/HospitalSearchScreen')),
    HospitalSummary: step(() => import('./declare/HospitalSummaryScreen')),
    HospitalFinish: step(() => import('./declare/HospitalFinishScreen')),
    HospitalizationDeclarationDetails: {
      load: () => import('./details/HospitalizationDeclarationDetailsScreen'),
      getId: ({ hospitalizationDeclarationId }) => String(hospitalizationDeclarationId),
    },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}

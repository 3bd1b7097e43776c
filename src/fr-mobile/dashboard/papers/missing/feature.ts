import type { MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  MissingCareDocumentsUpload: { careEvent: CareEventPublic; missingDocuments: readonly MissingInfo[] }
}

export const missingPapers: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    MissingCareDocumentsUpload: {
      load: () => import('./MissingCareDocumentsUploadScreen'),
      getId: ({ careEvent }) => String(careEvent.id),
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}

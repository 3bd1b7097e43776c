import type { InsuranceDocumentGroup } from '@/api-sdk/fr/records/document'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  InsuranceDocumentsGroup: { documentGroup: InsuranceDocumentGroup }
}

export const documentGroups: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { InsuranceDocumentsGroup: () => import('./InsuranceDocumentsGroupScreen') },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}

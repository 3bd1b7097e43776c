import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  SSAttestationUpload: { beneficiary: Pick<Beneficiary, 'insuranceProfileId' | 'firstName'> }
}

export const attestation: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { SSAttestationUpload: () => import('./SSAttestationUploadScreen') },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}

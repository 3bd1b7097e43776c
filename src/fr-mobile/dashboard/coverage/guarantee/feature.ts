import type { HealthGuarantee, HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import type { LocalFile } from '@/platform/files'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'
import type { CoverageParams } from '../feature'

type Confinable = Pick<CoverageParams, 'noFeatureRedirection'>

interface Routes {
  /** Takes the record, or its short code alone. */
  HealthGuaranteeDetailV2: Confinable & {
    healthGuarantee?: HealthGuaranteeV2
    healthGuaranteeShortCode?: string
    alternativeMedicineGuarantees?: HealthGuaranteeV2[]
  }
  HealthGuaranteeDetail: Confinable & { healthGuarantee: HealthGuarantee }
  ReimbursementExplanationModal: (Confinable & { healthGuarantee?: HealthGuaranteeV2 }) | undefined
  ReimbursementEstimateDisclaimerModal: undefined
  BirthGrantUploadActionPreview: {
    previewedDoc: LocalFile
    guaranteeTitle: string
    guaranteeEmoji: string
  }
}

const links = [
  memberLink('healthGuaranteeDetailV2Link', '/coverage/guarantee', ({ query }) => ({
    name: 'HealthGuaranteeDetailV2',
    params: { healthGuaranteeShortCode: query.get('shortCode') || undefined },
  })),
]

export const guarantee: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthGuaranteeDetailV2: {
      load: () => import('./HealthGuaranteeDetailV2Screen'),
      getId: (params) => params?.healthGuarantee?.shortCode ?? params?.healthGuaranteeShortCode,
    },
    HealthGuaranteeDetail: {
      load: () => import('./first-version/HealthGuaranteeDetailScreen'),
      trackingId: ({ healthGuarantee }) => healthGuarantee.name,
    },
    ReimbursementExplanationModal: () => import('./explanation/ReimbursementExplanationScreen'),
    ReimbursementEstimateDisclaimerModal: {
      load: () => import('./reimbursement/EstimateDisclaimerScreen'),
      as: 'sheet',
    },
    BirthGrantUploadActionPreview: {
      load: () => import('./birth-grant/BirthGrantPreviewScreen'),
      getId: ({ previewedDoc }) => previewedDoc.fileUri,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links,
}

import {
  createForm,
  fitShape,
  mutation,
  UnexpectedAnswerError,
  UploadPlatformType,
  wholeList,
  type Id,
} from '@/api-sdk/core'
import { toParts } from '@/api-sdk/core/http/files'
import { CARE_EVENTS_IN_PROGRESS_UNKNOWN_STATUS } from '@/api-sdk/fr/enums/careEvents'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { buildCareEventPublicQueryKey } from '@/api-sdk/fr/insurance/careEvents'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { beneficiariesUpdateByIpIdAction } from '@/api-sdk/fr/store/beneficiaries'
import { getDeviceId } from './getDeviceId'

interface Upload {
  files: File[]
  policyId: Id
  documentType: InsuranceDocumentTypes
  asInsuranceDocumentPublic?: boolean
  documentGroupId?: Id
  relatedCareEventId?: Id
  /** Whose a new attestation is. */
  insuranceProfileId?: Id
}

interface Created {
  id: number
  createdAt: string
}

/** The fields go in the order in which the server reads them: first the papers. */
async function toForm({ files, ...upload }: Upload) {
  const uris = files.map((file) => URL.createObjectURL(file))
  try {
    const parts = toParts(
      files.map(({ name, type }, index) => ({ fileUri: uris[index] ?? '', fileName: name, mimeType: type })),
    )
    const fields = {
      policy_id: upload.policyId,
      document_type: upload.documentType,
      as_insurance_document_public: upload.asInsuranceDocumentPublic,
      document_group_id: upload.documentGroupId,
      related_care_event_id: upload.relatedCareEventId,
      device_id: await getDeviceId(),
      platform: UploadPlatformType.Web,
    }
    return await createForm([...parts, fields])
  } finally {
    uris.forEach(URL.revokeObjectURL)
  }
}

/** Sends the papers of one page at once. The phone has a queue of its own. */
export const useUploadInsuranceDocumentsMutation = mutation({
  ifLost: 'again', // the server refuses what it has already
  send: async (upload: Upload, { api, cache, dispatch }) => {
    const answer = await api.post('/insurance_documents', await toForm(upload))
    const fitted = fitShape<Created[]>(answer, wholeList({ id: 'number', createdAt: 'string' }))
    if (!fitted.fits) throw new UnexpectedAnswerError(fitted.faults)
    const created = fitted.value

    const { relatedCareEventId, documentType, insuranceProfileId } = upload
    if (relatedCareEventId) {
      const queryKey = buildCareEventPublicQueryKey(relatedCareEventId)
      void cache.cancelQueries({ queryKey })
      cache.setQueryData<CareEventPublic>(
        queryKey,
        (event) =>
          event && {
            ...event,
            publicStatus: CARE_EVENTS_IN_PROGRESS_UNKNOWN_STATUS,
            relatedInsuranceDocumentIds: [
              ...event.relatedInsuranceDocumentIds,
              ...created.slice(0, 1).map(({ id }) => id),
            ],
          },
      )
    }
    if (documentType === InsuranceDocumentTypes.Attestation && insuranceProfileId) {
      for (const { id, createdAt } of created) {
        const update = { currentAttestationId: id, currentAttestationUpdatedAt: createdAt }
        dispatch(beneficiariesUpdateByIpIdAction({ insuranceProfileId, update }))
      }
    }
    return created
  },
  refresh: () => [[QueryKeyTag.InsuranceApi]],
})

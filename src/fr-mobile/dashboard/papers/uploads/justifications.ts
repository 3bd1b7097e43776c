/*
 * Sends the proofs that aren't claim documents, each kind through its own hook. A hook passes
 * `start` the chosen paper and a function for its target, and `start` gives the queue a `prepare`
 * step that joins the pages, builds the target and makes the entry, in that order.
 */
import { useCallback } from 'react'
import { url, useApiSdk, type ApiSdk, type Id } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { FileUploadCategory } from '@/api-sdk/fr/enums/documents'
import { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import { toOneFile } from '@/shared/common-mobile/papers/sending/toOneFile'
import { prepareUpload, type ChosenPaper, type Target } from './prepareUpload'
import { uploadFile } from './queue'
import type { OnComplete } from '@/shared/common-mobile/papers/sending/queue/createQueue'

interface Justification extends ChosenPaper {
  onComplete?: OnComplete<unknown> | null
}

interface AniJustification extends Justification {
  policyId: Id | null | undefined
  type?: AniJustificationType
  /**
   * When empty or missing, the fields have no `month_date` key at all.
   */
  monthDate?: string | null
}

/** No list keeps a proof that has failed, so its pages are joined while they are still open before the member. */
const start = (sdk: ApiSdk, { onComplete, pages, ...file }: Justification, target: () => Target) =>
  uploadFile({
    tools: createTools(sdk),
    // What goes in has no `pages` left, so `prepareUpload` checks the joined file just as it would
    // a single one.
    prepare: async () => prepareUpload(pages ? await toOneFile(pages) : file, target()),
    onComplete,
  })

export function useAniUploadStartAction() {
  const sdk = useApiSdk()
  return useCallback(
    ({ policyId, type = AniJustificationType.UnemploymentProof, monthDate, ...file }: AniJustification) =>
      start(sdk, file, () => ({
        fileCategory: FileUploadCategory.aniJustification,
        postUrl: '/ani_justifications',
        postData: { type, policy_id: policyId, ...(monthDate && { month_date: monthDate }) },
      })),
    [sdk],
  )
}

export function useExemptionUploadStartAction() {
  const sdk = useApiSdk()
  return useCallback(
    ({ exemptionId, ...file }: Justification & { exemptionId: Id | undefined }) =>
      start(sdk, file, () => {
        const { text, ready } = url`/exemptions/${exemptionId}/upload-justification`
        // Thrown within `prepare`, before anything is copied, so the queue receives it as a failed
        // preparation.
        if (!ready) throw new Error('No exemption to justify')
        // The queue reads the exemption's id back from the third part of this path when split at
        // the slashes: `/exemptions/12/upload-justification` gives 12. A change to the path's
        // shape has to be made there too.
        return { fileCategory: FileUploadCategory.exemptionJustification, postUrl: text, postData: {} }
      }),
    [sdk],
  )
}

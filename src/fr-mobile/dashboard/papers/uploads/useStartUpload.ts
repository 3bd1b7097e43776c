import { useApiSdk, useCurrentUserId, type Id, type RequestError } from '@/api-sdk/core'
import { FileUploadCategory, InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import type { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { dropToasts } from '@/design-system'
import { isDuplicate, type DuplicateError } from '@/shared/common-mobile/papers/sending/duplicate'
import { useTypedDispatch } from '../../../store/hooks'
import { useInsuranceDocumentUploadStartAction, type ClaimDocument } from './claimDocuments'
import { useAniUploadStartAction, useExemptionUploadStartAction } from './justifications'
import type { ChosenPaper } from './prepareUpload'
import { useStartIntercomAttachmentUpload } from './supportAttachments'
import { refreshWhenOnFile } from './useRetryUpload'
import type { FileUpload } from './fileUploads'
import { guarded } from '@/shared/common-mobile/papers/sending/queue/createQueue'

export interface UploadResult {
  error: RequestError | null
  /** The address that the caller gave, by which it tells its uploads apart. */
  localFileUri: string
  /** For a support attachment: the copy to attach. */
  response?: FileUpload
  /** For a proof, which no list keeps once it has failed. `about` names what it proves. */
  unkept?: { about: string; sendAgain(): unknown }
}

/** Where a file goes. The upload screens carry these as route parameters. */
export interface UploadSettings extends Partial<
  Omit<ClaimDocument, keyof ChosenPaper | 'onComplete' | 'onQueued' | 'policyId' | 'userId'>
> {
  uploadCategory?: Exclude<FileUploadCategory, 'medicalChatAttachment'>
  /** "yyyy-mm" */
  aniMonth?: string
  aniJustificationType?: AniJustificationType
  /** The policy that it is for, unless it is the present one. */
  aniPolicyId?: Id
  exemptionId?: Id
}

/** Who hears of it. */
export interface UploadCallbacks extends Pick<ClaimDocument, 'onQueued'> {
  onStart?: () => unknown
  onComplete?: (result: UploadResult) => unknown
  /** Runs before `onComplete`, which gets the same error. */
  handleDuplicate?: (refusal: { error: DuplicateError }) => unknown
}

/** `startUpload` never fails. It gives true once the file is safe on the phone: the screen stays open until then. */
export function useStartUpload() {
  const dispatch = useTypedDispatch()
  const sdk = useApiSdk()
  const userId = useCurrentUserId()
  const policyId = useInsuranceProfileQuery(userId).data?.currentPolicy?.id
  const startClaimDocument = useInsuranceDocumentUploadStartAction()
  const startAni = useAniUploadStartAction()
  const startExemption = useExemptionUploadStartAction()
  const startAttachment = useStartIntercomAttachmentUpload()

  return function startUpload({
    override,
  }: {
    override: UploadSettings & UploadCallbacks & ChosenPaper
  }): Promise<boolean> {
    const { fileUri, fileName, mimeType, pages, ...settings } = override

    function report({ error, ...rest }: Omit<UploadResult, 'localFileUri'>) {
      if (isDuplicate(error)) guarded(() => settings.handleDuplicate?.({ error }))
      if (!settings.onComplete) return refreshWhenOnFile(sdk, error)
      return settings.onComplete({ ...rest, error, localFileUri: fileUri })
    }
    const file = {
      fileUri,
      fileName,
      mimeType,
      pages,
      onComplete: (error: RequestError | null) => report({ error }),
    }

    function proof() {
      const { exemptionId, aniPolicyId, aniJustificationType, aniMonth } = settings
      const about = ['proof', exemptionId, aniPolicyId, aniJustificationType, aniMonth].join(' ')
      // The same proof may come anew from its page: then nobody sends the old one as well.
      dropToasts(about)
      const unkept = { about, sendAgain: () => startUpload({ override }) }
      return { ...file, onComplete: (error: RequestError | null) => report({ error, unkept }) }
    }

    guarded(() => settings.onStart?.())
    switch (settings.uploadCategory) {
      case FileUploadCategory.intercomAttachment:
        return startAttachment({ ...file, onComplete: report })
      case FileUploadCategory.aniJustification:
        return dispatch(
          startAni({
            ...proof(),
            policyId: settings.aniPolicyId ?? policyId,
            type: settings.aniJustificationType,
            monthDate: settings.aniMonth,
          }),
        )
      case FileUploadCategory.exemptionJustification:
        return dispatch(startExemption({ ...proof(), exemptionId: settings.exemptionId }))
      default: {
        const documentType = settings.documentType ?? InsuranceDocumentTypes.Claim
        return dispatch(startClaimDocument({ ...settings, ...file, documentType, userId, policyId }))
      }
    }
  }
}

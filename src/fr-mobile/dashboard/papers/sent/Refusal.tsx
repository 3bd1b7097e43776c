import { useApiSdk } from '@/api-sdk/core'
import { InsuranceDocumentCategory, InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { Alert, Button } from '@/design-system'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { useOpen, useT } from '../../../typed'
import { refreshWhenOnFile } from '../uploads/useRetryUpload'
import type { UploadResult } from '../uploads/useStartUpload'
import { getDocumentStage } from './documentTags'
import { useCareSheetText } from './useCareSheetText'
import { getExplanation } from './uploadLinks'

interface Props {
  document: InsuranceDocumentPublic
  /** A new version has arrived. */
  onSent?(): void
}

/** What the member has to know of a paper that we can't use, and the way to send it again. Nothing for any other. */
export function Refusal({ document, onSent }: Props) {
  const t = useT()
  const open = useOpen()
  const sdk = useApiSdk()
  const stage = getDocumentStage(document)
  const { text: reason, hasUploadLink } = getExplanation(document.rejectionReason)
  const canSendAgain = stage === 'resend' || hasUploadLink

  // A new version goes where the refused one lies.
  const { type, documentGroupId, careEvents, beneficiariesInsuranceProfileIds: people } = document
  const careSheetText = useCareSheetText(people)
  const purpose = {
    documentType: type,
    documentGroupId,
    relatedCareEventId: documentGroupId ? undefined : careEvents[0]?.id,
    selectedBeneficiaryId: people.length === 1 ? people[0] : undefined,
    callbacks: keepCallbacks({
      onComplete({ error }: UploadResult) {
        refreshWhenOnFile(sdk, error)
        if (!error) onSent?.()
      },
    }),
  }
  return (
    <>
      {reason ? (
        // There may be nothing to do about it.
        <Alert variant={stage === 'complete' ? 'informative' : 'negative'} isAnswer={false}>
          {reason}
        </Alert>
      ) : document.displayableType === InsuranceDocumentCategory.FeuilleDeSoins ? (
        // We can't process it, whatever its status. Whoever thinks that we do would never be paid by the health fund.
        <Alert variant="informative">{t(careSheetText)}</Alert>
      ) : stage === 'resend' || (stage === 'error' && !careEvents.length) ? (
        <Alert variant="negative" isAnswer={false}>
          {t(`frShared:sentDocument.refusal.${stage}`)}
        </Alert>
      ) : null}
      {canSendAgain && (
        <Button
          onPress={
            type === InsuranceDocumentTypes.Quote ? open('QuoteDocuments') : open('UploadDocument', purpose)
          }
        >
          {t('frShared:sentDocument.resend')}
        </Button>
      )}
    </>
  )
}

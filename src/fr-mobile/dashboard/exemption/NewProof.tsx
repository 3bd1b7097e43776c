import { useState } from 'react'
import { FileUploadCategory } from '@/api-sdk/fr/enums/documents'
import type { ExemptionToConfirm } from '@/api-sdk/fr/records/company'
import { Button, showToast, Text } from '@/design-system'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { useFrNavigation, useT } from '../../typed'
import { tellUnsentProof } from '../papers/uploads/tellUnsentProof'
import type { UploadResult } from '../papers/uploads/useStartUpload'
import { getProofTexts } from './proofTexts'

const TEXTS = 'onboarding:employeeExemptionJustificationScreen'

/** For an exemption whose last proof was refused or has expired: which document is one, and the way to send it. */
export function NewProof({ id, type, onSent }: ExemptionToConfirm & { onSent(): Promise<unknown> }) {
  const t = useT()
  const navigation = useFrNavigation()
  const [isUploading, setIsUploading] = useState(false)
  const { documents } = getProofTexts(type)

  async function finish(result: UploadResult) {
    if (result.error) tellUnsentProof(result, t(`${TEXTS}.notSent`), t)
    else showToast({ variant: 'positive', message: t(`${TEXTS}.sent`) })
    await onSent()
    setIsUploading(false)
  }
  const choose = () =>
    navigation.navigate('UploadDocument', {
      uploadCategory: FileUploadCategory.exemptionJustification,
      exemptionId: id,
      showDocumentTypeChooser: false,
      callbacks: keepCallbacks({ onStart: () => setIsUploading(true), onComplete: finish }),
    })
  return (
    <>
      {documents && (
        <Text textAlign="center">{t.rich(`frShared:exemptionAcceptedDocuments.${documents}`)}</Text>
      )}
      <Button progress={isUploading} onPress={choose}>
        {t(`${TEXTS}.cta`)}
      </Button>
    </>
  )
}

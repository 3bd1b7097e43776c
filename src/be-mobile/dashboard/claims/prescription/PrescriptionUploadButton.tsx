import { useState } from 'react'
import { documentTitle } from '../../../formats/documentLabels'
import { useBeNavigation, useT } from '../../../typed'
import { EMPTY_SLOT } from '../../documents/upload/documentState'
import {
  DocumentUploadButton,
  type DocumentUploadButtonProps,
} from '../../documents/upload/DocumentUploadButton'
import { usePickDocument } from '../../documents/upload/usePickDocument'
import { useReusablePrescriptions } from './useReusablePrescriptions'
import { SelectPrescriptionActionModal, type PrescriptionAction } from './SelectPrescriptionActionModal'

/** One prescription often serves many sessions, so this slot also takes one that was sent before. */
export function PrescriptionUploadButton(slot: DocumentUploadButtonProps) {
  const { documentState, documentStateAction } = slot
  const t = useT()
  const navigation = useBeNavigation()
  const pickDocument = usePickDocument()
  const [isChoosing, setIsChoosing] = useState(false)
  const mayPick = useReusablePrescriptions().list?.length !== 0
  const isFilled = documentState.status !== 'empty'

  function perform(action: PrescriptionAction) {
    setIsChoosing(false)
    if (action === 'remove') documentStateAction(EMPTY_SLOT)
    else if (action === 'pick') navigation.navigate('PrescriptionPicker')
    else
      pickDocument(t('app:postCare.uploadDocumentTitle.prescription'), (localFile) =>
        documentStateAction({ status: 'picked', localFile }),
      )
  }

  return (
    <>
      <DocumentUploadButton
        {...slot}
        subtitle={documentState.userDocument && documentTitle(documentState.userDocument, t)}
        onPress={() => (mayPick || isFilled ? setIsChoosing(true) : perform('upload'))}
      />
      <SelectPrescriptionActionModal
        isVisible={isChoosing}
        withPick={mayPick}
        withRemove={isFilled}
        onSelect={perform}
        onDismiss={() => setIsChoosing(false)}
      />
    </>
  )
}

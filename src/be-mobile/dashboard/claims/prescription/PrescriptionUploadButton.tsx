import { useState } from 'react'
import { documentTitle } from '../../../formats/documentLabels'
import { useBeNavigation, useT } from '../../../typed'
import { EMPTY_SLOT } from '../../documents/upload/documentState'
import {
  DocumentUploadButton,
  type DocumentUploadButtonProps,
} from '../../documents/upload/DocumentUploadButton'
import { usePickDocument } from '../../documents/upload/usePickDocument'
import { SelectPrescriptionActionModal, type PrescriptionAction } from './SelectPrescriptionActionModal'

/** One prescription often serves many sessions, so this slot also takes one that was sent before. */
export function PrescriptionUploadButton(slot: DocumentUploadButtonProps) {
  const { documentState, documentStateAction } = slot
  const t = useT()
  const navigation = useBeNavigation()
  const pickDocument = usePickDocument()
  const [isChoosing, setIsChoosing] = useState(false)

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
        onPress={() => setIsChoosing(true)}
      />
      <SelectPrescriptionActionModal
        isVisible={isChoosing}
        withRemove={documentState.status !== 'empty'}
        onSelect={perform}
        onDismiss={() => setIsChoosing(false)}
      />
    </>
  )
}

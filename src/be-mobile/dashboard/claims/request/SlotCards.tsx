/*
 * Draws an upload card for each slot, in the order given, and writes what the member picks back
 * into the claim. The parent passes which slots there are and which are required, while the papers
 * themselves are read from the claim context.
 */
import { Fragment } from 'react'
import { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import { useT } from '../../../typed'
import { EMPTY_SLOT } from '../../documents/upload/documentState'
import { DocumentUploadButton } from '../../documents/upload/DocumentUploadButton'
import { useClaim } from '../context'
import { PrescriptionUploadButton } from '../prescription/PrescriptionUploadButton'
import { mayDoWithoutInvoice, type Slot } from '../slots'
import { DentalFormDownloadButton } from './DentalFormDownloadButton'

interface Props {
  slots: { slot: Slot; required: boolean }[]
  isUploading: boolean
}

export function SlotCards({ slots, isUploading }: Props) {
  const t = useT()
  const { claim, setSlot } = useClaim()
  const { reason } = claim.item

  // Apart from the two cases here, the text key is built from the slot: 'dentalForm' reads
  // app:postCare.getReimbursed.dentalFormButton. A new slot needs a text under such a key.
  function titleOf(slot: Slot) {
    if (slot === 'invoice' && reason === 'medicines') return t('beShared:documentType.bvac')
    // Before the care, the fund has paid nothing yet: its paper is another one.
    if (slot === 'mutualityDocument' && claim.requestType === RequestType.Claim)
      return t('beShared:documentType.mutuality_listing')
    return t(`app:postCare.getReimbursed.${slot}Button`)
  }

  // Where a statement may replace the invoice, the invoice card says so until it has a file of its
  // own.
  return slots.map(({ slot, required }) => {
    const Card = slot === 'prescription' ? PrescriptionUploadButton : DocumentUploadButton
    return (
      <Fragment key={slot}>
        <Card
          title={titleOf(slot)}
          subtitle={
            slot === 'invoice' && mayDoWithoutInvoice(claim.item) && !claim.papers.invoice?.localFile
              ? t('app:postCare.getReimbursed.orStatement')
              : undefined
          }
          required={required}
          isUploading={isUploading}
          documentState={claim.papers[slot] ?? EMPTY_SLOT}
          documentStateAction={(state) => setSlot(slot, state)}
        />
        {slot === 'dentalForm' && <DentalFormDownloadButton dentalCareActType={reason} />}
      </Fragment>
    )
  })
}

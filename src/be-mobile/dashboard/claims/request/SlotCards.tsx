import { Fragment } from 'react'
import { OtherReimbursementReason } from '@/api-sdk/be/records/reimbursementReason'
import { useT } from '../../../typed'
import { EMPTY_SLOT } from '../../documents/upload/documentState'
import { DocumentUploadButton } from '../../documents/upload/DocumentUploadButton'
import { useClaim } from '../context'
import { PrescriptionUploadButton } from '../prescription/PrescriptionUploadButton'
import { reasonTitle } from '../reasons/reasonTitle'
import { slotsFor, type Slot } from '../slots'
import { DentalFormDownloadButton } from './DentalFormDownloadButton'

export function SlotCards({ isUploading }: { isUploading: boolean }) {
  const t = useT()
  const { claim, setSlot } = useClaim()
  const { reason, documentsToUpload } = claim.item

  // The listing travels in the invoice's slot, but the member mustn't be asked for an invoice.
  const titleOf = (slot: Slot) =>
    slot === 'invoice' && reason === OtherReimbursementReason.MutualityListing
      ? reasonTitle(reason, t)
      : t(`app:postCare.getReimbursed.${slot}Button`)

  return slotsFor(documentsToUpload).map(({ slot, required }) => {
    const Card = slot === 'prescription' ? PrescriptionUploadButton : DocumentUploadButton
    return (
      <Fragment key={slot}>
        <Card
          title={titleOf(slot)}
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

import type { Id } from '@/api-sdk/core'
import type { LocalFile } from '@/platform/files'
import { useIsMounted } from '@/foundation/hooks'
import { useT } from '../../../../typed'
import { PaperPages } from '../PaperPages'
import { useSendPrescription } from './useSendPrescription'

interface Props {
  file: LocalFile
  /** The insurance profile of whoever it is for. The member's own, unless given. */
  wearerProfileId?: Id
  /** Gets the paper's number on file, unless the member has left meanwhile. */
  onSent(prescriptionId: number): void
}

/** A prescription that was just chosen, to be looked at before it is sent. */
export function PrescriptionPreview({ file, wearerProfileId, onSent }: Props) {
  const t = useT()
  const send = useSendPrescription(wearerProfileId)
  const isMounted = useIsMounted()

  async function sendAndLeadOn(pages: readonly LocalFile[]) {
    const prescriptionId = await send(pages)
    if (isMounted.current) onSent(prescriptionId)
  }
  return (
    <PaperPages
      title={t('kivoShop:checkout.prescription.preview.title')}
      first={file}
      onConfirm={sendAndLeadOn}
      notSent={t('kivoShop:checkout.prescription.preview.notSent')}
    />
  )
}

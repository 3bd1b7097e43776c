// The rows by which a checkout gets its prescription.
import { FileUploadCategory, InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { Button, SelectOptionItem, VStack, type IconProps } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useFrNavigation, useT } from '../../../../typed'
import { getDocumentDisplayInfo } from '../../../papers/sent/documentNames'
import { InsuranceDocumentThumbnail } from '../../../papers/sent/InsuranceDocumentThumbnail'
import { useTracked } from '../../useTracked'
import { usePaper } from './usePaper'

/**
 * Shared by the rows that have no paper to picture, so their icons keep one size and colour.
 */
const icon = (visual: IconProps['visual']) =>
  ({ type: 'icon', visual, size: 'size32', variant: 'blue-to-pink' }) as const

const pictureOf = (document: InsuranceDocumentPublic) =>
  ({
    type: 'custom',
    component: <InsuranceDocumentThumbnail document={document} style={{ width: 40, height: 40 }} />,
  }) as const

/** The picker hands the chosen file on, and nothing is sent yet. */
function usePickPrescription(handleUpload: (file: LocalFile) => void) {
  // Returns the press handler rather than navigating at once. The route gets a key from
  // keepCallbacks instead of the function itself, and the picker's side turns it back with
  // callbacksOf.
  const navigation = useFrNavigation()
  return () =>
    navigation.navigate('UploadDocument', {
      uploadCategory: FileUploadCategory.insuranceDocument,
      documentType: InsuranceDocumentTypes.Health,
      callbacks: keepCallbacks({
        // Passes on just these three fields, so anything else the picker puts on the file stops
        // here.
        handleUpload: ({ fileUri, fileName, mimeType }: LocalFile) =>
          handleUpload({ fileUri, fileName, mimeType }),
      }),
    })
}

/**
 * Both ways of choosing take the same props, which lets PrescriptionStep pick one component or the
 * other by how many papers there are.
 */
interface ChooseProps {
  prescription: InsuranceDocumentPublic
  onPress(): void
}

/**
 * Used when there is at most one paper to offer. The whole row chooses it, and nothing here opens
 * the paper for a look.
 */
export function CheckoutChooseLatestPrescriptionAction({ prescription, onPress }: ChooseProps) {
  const t = useT()
  const tracked = useTracked()
  return (
    <SelectOptionItem
      title={t('kivoShop:checkout.prescription.reusePrescriptionTitle')}
      subtitle={t('kivoShop:checkout.prescription.reusePrescriptionSubtitle', {
        date: prescription.createdAt,
      })}
      decorProps={icon('Document')}
      hideCaret
      onPress={tracked('eyewear_choose_latest_prescription', onPress)}
    />
  )
}

/** One of several. Its row shows the paper, since the old one may look like the new one from outside. */
export function ChooseAmongPrescriptions({ prescription, onPress }: ChooseProps) {
  const t = useT()
  const tracked = useTracked()
  // Two presses with different results: open, on the row, only shows the paper, while onPress, on
  // the button below, chooses it.
  const { title, open } = usePaper(prescription)
  // The visible text is the same for each paper, so the button's aria-label adds the title: “label
  // (title)”. Papers with equal titles still sound alike.
  const label = t('kivoShop:checkout.prescription.several.use')
  return (
    <VStack gap="$px4">
      <SelectOptionItem
        title={title}
        subtitle={t('kivoShop:checkout.prescription.several.look', { date: prescription.createdAt })}
        decorProps={pictureOf(prescription)}
        onPress={open}
      />
      <Button
        size="sm"
        variant="secondary"
        aria-label={`${label} (${title})`}
        sx={{ alignSelf: 'flex-end' }}
        onPress={tracked('eyewear_choose_latest_prescription', onPress)}
      >
        {label}
      </Button>
    </VStack>
  )
}

/**
 * Takes no props and needs no data, so PrescriptionStep can show it while the documents are still
 * loading. It uses the same event name and map tag as the link for a prescription that is too old,
 * so a change to one belongs in the other.
 */
export function CheckoutFindOphthalmologistAction() {
  const t = useT()
  const tracked = useTracked()
  const navigation = useFrNavigation()
  return (
    <SelectOptionItem
      title={t('kivoShop:checkout.prescription.findOphthalmologistTitle')}
      subtitle={t('kivoShop:checkout.prescription.findOphthalmologistSubtitle')}
      decorProps={icon('Map')}
      hideCaret
      onPress={tracked('eyewear_find_ophthalmologist', () =>
        openAbove(navigation, 'KivoMap', { tag: 'Ophtalmo' }),
      )}
    />
  )
}

interface UploadProps {
  /** How old the prescription may be, in years. */
  validity: number
  /**
   * Gets the file as soon as it is picked. PrescriptionStep hands it to its preview callback, so
   * sending is a later step.
   */
  handleUpload(file: LocalFile): void
}

/**
 * The validity is only told to the member in the subtitle; the picked file isn't checked against
 * it here. PrescriptionStep waits for the wearer before it shows this row, since the validity
 * depends on the birth date.
 */
export function CheckoutUploadNewPrescriptionAction({ validity, handleUpload }: UploadProps) {
  const t = useT()
  const tracked = useTracked()
  const pick = usePickPrescription(handleUpload)
  return (
    <SelectOptionItem
      title={t('kivoShop:checkout.prescription.uploadPrescriptionTitle')}
      subtitle={t('kivoShop:checkout.prescription.uploadPrescriptionSubtitle', { count: validity })}
      decorProps={icon('Plus')}
      hideCaret
      onPress={tracked('eyewear_upload_new_prescription', pick)}
    />
  )
}

interface ResetProps {
  /** Absent while the list of documents doesn't hold it yet. */
  prescriptionDocument?: InsuranceDocumentPublic
  /**
   * Only reports the press. PrescriptionStep answers it by choosing undefined, which brings the
   * list of papers back.
   */
  onPress(): void
}

export function CheckoutResetPrescriptionAction({ prescriptionDocument, onPress }: ResetProps) {
  const t = useT()
  const tracked = useTracked()
  // Without a document the title stays undefined, and the row falls back to a general title and
  // the document icon. It still works then, so a paper that isn't in the list yet can be replaced
  // all the same.
  const title = prescriptionDocument && getDocumentDisplayInfo(prescriptionDocument, t).documentTitle
  return (
    <SelectOptionItem
      title={title ?? t('kivoShop:checkout.prescription.documentUpoadFallbackTitle')}
      subtitle={t('kivoShop:checkout.prescription.replacePrescriptionSubtitle')}
      subtitleColor="action"
      decorProps={prescriptionDocument ? pictureOf(prescriptionDocument) : icon('Document')}
      hideCaret
      onPress={tracked('eyewear_reset_prescription', onPress)}
    />
  )
}

import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { BottomSheet, Box, ListItem } from '@/design-system'
import { useT } from '../../../typed'

const { Claim, Quote, Attestation, Health } = InsuranceDocumentTypes
const OFFERED = [Claim, Quote, Attestation, Health]

export const isOffered = (type: InsuranceDocumentTypes): type is (typeof OFFERED)[number] =>
  OFFERED.some((offered) => offered === type)

interface Props {
  isVisible: boolean
  currentType?: InsuranceDocumentTypes
  /** The sheet doesn't close itself. */
  onChange(type: InsuranceDocumentTypes): void
  onClose(): void
  onHide?(): void
}

export function DocumentTypePickerModal({ isVisible, currentType, onChange, onClose, onHide }: Props) {
  const t = useT()
  const title = t('app:documentTypePickerModal.title')
  return (
    <BottomSheet.Modal
      visible={isVisible}
      title={title}
      closeButton="close"
      onClose={onClose}
      onHide={onHide}
    >
      <Box role="radiogroup" aria-label={title}>
        {OFFERED.map((type) => (
          <ListItem
            key={type}
            role="radio"
            aria-checked={type === currentType}
            title={t(`app:documentTypePickerModal.label.type.${type}`)}
            subtitle={t(`app:documentTypePickerModal.label.description.${type}`)}
            decorProps={{ type: 'icon', visual: 'Document', size: 'size32' }}
            optionProps={
              type === currentType ? { type: 'icon', visual: 'Check', color: '$indigo500' } : undefined
            }
            hideCaret
            onPress={() => onChange(type)}
          />
        ))}
      </Box>
    </BottomSheet.Modal>
  )
}

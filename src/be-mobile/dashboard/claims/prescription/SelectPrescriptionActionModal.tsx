import { BottomSheet, ListItem, type IconName } from '@/design-system'
import { useT } from '../../../typed'

export type PrescriptionAction = 'upload' | 'pick' | 'remove'

interface Props {
  isVisible: boolean
  withRemove: boolean
  onSelect(action: PrescriptionAction): void
  onDismiss(): void
}

export function SelectPrescriptionActionModal({ isVisible, withRemove, onSelect, onDismiss }: Props) {
  const t = useT()
  const row = (action: PrescriptionAction, visual: IconName, variant: 'action' | 'negative') => (
    <ListItem
      title={t(`app:postCare.selectPrescriptionAction.${action}`)}
      variant={variant}
      decorProps={{ type: 'icon', visual, size: 'size32', variant }}
      hideCaret
      onPress={() => onSelect(action)}
    />
  )
  return (
    <BottomSheet.Modal
      visible={isVisible}
      navTitle={t('app:postCare.getReimbursed.prescriptionButton')}
      closeButton="close"
      onClose={onDismiss}
    >
      {row('upload', 'RoundedPlus', 'action')}
      {row('pick', 'Document', 'action')}
      {withRemove && row('remove', 'Trash', 'negative')}
    </BottomSheet.Modal>
  )
}

import { BottomSheet, ListItem } from '@/design-system'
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
  const row = (action: PrescriptionAction) => ({
    title: t(`app:postCare.selectPrescriptionAction.${action}`),
    hideCaret: true,
    onPress: () => onSelect(action),
  })
  return (
    <BottomSheet.Modal
      visible={isVisible}
      navTitle={t('app:postCare.getReimbursed.prescriptionButton')}
      closeButton="close"
      onClose={onDismiss}
    >
      <ListItem
        {...row('upload')}
        variant="action"
        decorProps={{ type: 'icon', visual: 'RoundedPlus', size: 'size32', variant: 'action' }}
      />
      <ListItem
        {...row('pick')}
        variant="action"
        decorProps={{ type: 'icon', visual: 'Document', size: 'size32', variant: 'action' }}
      />
      {withRemove && (
        <ListItem
          {...row('remove')}
          variant="negative"
          decorProps={{ type: 'icon', visual: 'Trash', size: 'size32', variant: 'negative' }}
        />
      )}
    </BottomSheet.Modal>
  )
}

import { BottomSheet, Button } from '@/design-system'
import { useT } from '../../../typed'

interface Props {
  visible: boolean
  /** Nothing for an option that hasn't begun. */
  lastDay?: string
  /** The higher option that would have followed. */
  upgrade?: number
  onClose(): void
  onConfirm(): void
}

export function TerminateOptionModal({ visible, lastDay, upgrade, onClose, onConfirm }: Props) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={visible}
      title={t('app:terminateOptionModal.title')}
      message={[
        lastDay
          ? t('app:terminateOptionModal.subtitle', { lastDay })
          : t('app:terminateOptionModal.subtitleBeforeStart'),
        upgrade && t('app:terminateOptionModal.upgradeToo', { optionNumber: upgrade }),
      ]
        .filter(Boolean)
        .join(' ')}
      onClose={onClose}
    >
      <BottomSheet.Actions>
        <Button size="lg" variant="danger" onPress={onConfirm}>
          {t('app:terminateOptionModal.cta')}
        </Button>
        <Button size="lg" variant="danger-secondary" onPress={onClose}>
          {t('app:cta.cancel')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}

import { BottomSheet, Button } from '@/design-system'
import { useT } from '../../typed'

interface Props {
  visible: boolean
  /** The option's first day. */
  startDate: string
  onClose(): void
}

export function SubscribeOptionModalFinish({ visible, startDate, onClose }: Props) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={visible}
      emojis={['🎉']}
      title={t('app:subscribeOptionModalFinish.title')}
      message={t('app:subscribeOptionModalFinish.description', { startDate })}
      onClose={onClose}
    >
      <BottomSheet.Actions>
        <Button size="lg" onPress={onClose}>
          {t('app:subscribeOptionModalFinish.cta')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}

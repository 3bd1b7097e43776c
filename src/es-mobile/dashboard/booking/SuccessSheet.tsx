import { BottomSheet, Button } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT } from '../../typed'

/** The whole of a route that tells of a booking or a move. */
export function SuccessSheet({ title, message }: { title: string; message: string }) {
  const t = useT()
  const close = useCloseScreen()
  return (
    <BottomSheet.View emojis={['EmojiconCheck']} title={title} message={message}>
      <BottomSheet.Actions>
        <Button size="lg" onPress={close}>
          {t('app:close')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}

import { alerts } from '@/platform/alerts'
import { useT } from '../../typed'

/** Asks first: what waits to be sent may hold the only copy of a photo. `what` is what the member knows it by. */
export function useAskToDelete() {
  const t = useT()
  return (what: string | undefined, onDelete: () => void) =>
    alerts.show({
      title: t('commonMobile:unsentRequest.deleteTitle'),
      message: what,
      buttons: [
        { text: t('commonMobile:logoutPrompt.cancel'), style: 'cancel' },
        { text: t('commonMobile:unsentRequest.delete'), style: 'destructive', onPress: onDelete },
      ],
      cancelable: true,
    })
}

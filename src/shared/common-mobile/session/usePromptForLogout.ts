import { alerts } from '@/platform/alerts'
import { useHasUnsent } from '../papers/sending/useHasUnsent'
import { useT } from '../typed'
import { useLogout } from './useLogout'

/** Gives the function that asks the member to confirm, and then signs out. `onlyIfUnsent` asks only when papers would be lost. */
export function usePromptForLogout({ onlyIfUnsent = false } = {}) {
  const t = useT()
  const { logout } = useLogout()
  const hasUnsent = useHasUnsent()
  return () => {
    const isLoss = hasUnsent()
    if (onlyIfUnsent && !isLoss) return logout()
    alerts.show({
      title: t('commonMobile:logoutPrompt.title'),
      message: t(`commonMobile:logoutPrompt.${isLoss ? 'unsent' : 'message'}`),
      buttons: [
        { text: t('commonMobile:logoutPrompt.cancel'), style: 'cancel' },
        { text: t('app:logoutSubmit'), style: 'destructive', onPress: logout },
      ],
      cancelable: true,
    })
  }
}

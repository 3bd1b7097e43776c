import { alerts } from '@/platform/alerts'
import { useT } from '../typed'
import { useLogout } from './useLogout'

/** Gives the function that asks the member to confirm, and then signs out. */
export function usePromptForLogout() {
  const t = useT()
  const { logout } = useLogout()
  return () =>
    alerts.show({
      title: t('commonMobile:logoutPrompt.title'),
      message: t('commonMobile:logoutPrompt.message'),
      buttons: [
        { text: t('commonMobile:logoutPrompt.cancel'), style: 'cancel' },
        { text: t('app:logoutSubmit'), style: 'destructive', onPress: logout },
      ],
      cancelable: true,
    })
}

import { Button, Screen } from '@/design-system'
import { useLogout } from '@/shared/common-mobile/session/useLogout'
import { useT } from '../typed'
import { GreetingBar } from './GreetingBar'

export default function ProfileScreen() {
  const t = useT()
  const { logout } = useLogout()
  return (
    <Screen.Container backgroundColor="white">
      <GreetingBar />
      <Button variant="plain" sx={{ alignSelf: 'center', marginTop: '$px16' }} onPress={logout}>
        {t('app:logoutSubmit')}
      </Button>
    </Screen.Container>
  )
}

import { Button } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useLogout } from '@/shared/common-mobile/session/useLogout'
import { useT } from '../../typed'

export default function UserProfileScreen() {
  const t = useT()
  const { logout } = useLogout()
  return (
    <ScreenContainer title={t('app:topNavigation.profile')}>
      <Button variant="plain" onPress={logout}>
        {t('app:logoutSubmit')}
      </Button>
    </ScreenContainer>
  )
}

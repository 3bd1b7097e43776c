import { Button } from '@/design-system'
import { useLogout } from '@/shared/common-mobile/session/useLogout'
import { useT } from '../../typed'

export function Logout() {
  const t = useT()
  const { logout } = useLogout()
  return (
    <Button variant="plain" sx={{ alignSelf: 'center', marginTop: '$px16' }} onPress={logout}>
      {t('app:logoutSubmit')}
    </Button>
  )
}

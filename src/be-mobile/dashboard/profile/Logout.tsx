import { Button } from '@/design-system'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useT } from '../../typed'

export function Logout() {
  const t = useT()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  return (
    <Button variant="plain" sx={{ alignSelf: 'center', marginTop: '$px16' }} onPress={logout}>
      {t('app:logoutSubmit')}
    </Button>
  )
}

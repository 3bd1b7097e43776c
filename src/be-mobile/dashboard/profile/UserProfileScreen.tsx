import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { LanguageSwitcher } from '@/shared/common-mobile/language/LanguageSwitcher'
import { ScreenContainer } from '../../screens/ScreenContainer'
import { useT } from '../../typed'
import { Logout } from './Logout'

export default function UserProfileScreen() {
  const t = useT()
  const { data: user } = useCurrentUserQuery()
  return (
    <ScreenContainer
      title={t('userProfile:profile.tab.title')}
      subtitle={user ? `${user.firstName} ${user.lastName}` : undefined}
      navProps={{ leftItem: null, rightItem: <LanguageSwitcher /> }}
    >
      <Logout />
    </ScreenContainer>
  )
}

import { useApi } from '@/api-sdk/common/useApi'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateEmail } from '@/shared/common-mobile/personal-info/UpdateEmail'
import type { BeScreen } from '../../../typed'
import { WithDependent } from '../WithDependent'
import { useRefreshUsers } from './useRefreshUsers'

export default function UpdateEmailScreen({ route }: BeScreen<'UpdateEmail'>) {
  const { userId } = route.params
  const api = useApi()
  const refreshUsers = useRefreshUsers(userId)
  const close = useCloseScreen()
  return (
    <WithDependent userId={userId}>
      {({ dependent }) => (
        <UpdateEmail
          user={dependent.user}
          apiUpdateEmail={api.user.updateEmail}
          refreshUsers={refreshUsers}
          onSaved={close}
        />
      )}
    </WithDependent>
  )
}

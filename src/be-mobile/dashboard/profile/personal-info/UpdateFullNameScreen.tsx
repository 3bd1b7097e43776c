import { useApi } from '@/api-sdk/common/useApi'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateFullName } from '@/shared/common-mobile/personal-info/UpdateFullName'
import type { BeScreen } from '../../../typed'
import { WithDependent } from '../WithDependent'
import { useRefreshUsers } from './useRefreshUsers'

export default function UpdateFullNameScreen({ route }: BeScreen<'UpdateFullName'>) {
  const { userId } = route.params
  const api = useApi()
  const refreshUsers = useRefreshUsers(userId)
  const close = useCloseScreen()
  return (
    <WithDependent userId={userId}>
      {({ dependent }) => (
        <UpdateFullName
          user={dependent.user}
          apiUpdateFullName={api.user.updateFullName}
          refreshUsers={refreshUsers}
          onSaved={close}
        />
      )}
    </WithDependent>
  )
}

import { useApi } from '@/api-sdk/common/useApi'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateFullName } from '@/shared/common-mobile/personal-info/UpdateFullName'
import type { EsScreen } from '../../../typed'
import { Pending } from '../Pending'
import { useEditedUser } from './useEditedUser'

export default function UpdateFullNameScreen({ route }: EsScreen<'UpdateFullName'>) {
  const api = useApi()
  const { user, sources, refreshUsers } = useEditedUser(route.params.userId)
  const close = useCloseScreen()
  if (!user) return <Pending sources={sources} />
  return (
    <UpdateFullName
      user={user}
      apiUpdateFullName={api.user.updateFullName}
      refreshUsers={refreshUsers}
      onSaved={close}
    />
  )
}

import { useApi } from '@/api-sdk/common/useApi'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateEmail } from '@/shared/common-mobile/personal-info/UpdateEmail'
import type { EsScreen } from '../../../typed'
import { Pending } from '../Pending'
import { useEditedUser } from './useEditedUser'

export default function UpdateEmailScreen({ route }: EsScreen<'UpdateEmail'>) {
  const api = useApi()
  const { user, sources, refreshUsers } = useEditedUser(route.params.userId)
  const close = useCloseScreen()
  if (!user) return <Pending sources={sources} />
  return (
    <UpdateEmail
      user={user}
      apiUpdateEmail={api.user.updateEmail}
      refreshUsers={refreshUsers}
      onSaved={close}
    />
  )
}

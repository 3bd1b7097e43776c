import { useUpdateProfileMutation } from '@/api-sdk/common/user'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateFullName } from '@/shared/common-mobile/personal-info/UpdateFullName'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { EsScreen } from '../../../typed'
import { useEditedUser } from './useEditedUser'

export default function UpdateFullNameScreen({ route }: EsScreen<'UpdateFullName'>) {
  const { mutateAsync: update } = useUpdateProfileMutation()
  const { user, sources } = useEditedUser(route.params.userId)
  const close = useCloseScreen()
  if (!user) return <PendingPage queries={sources} mayBeGone />
  return <UpdateFullName user={user} apiUpdateFullName={update} onSaved={close} />
}

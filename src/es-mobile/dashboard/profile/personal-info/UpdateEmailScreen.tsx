import { useUpdateProfileMutation } from '@/api-sdk/common/user'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateEmail } from '@/shared/common-mobile/personal-info/UpdateEmail'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { EsScreen } from '../../../typed'
import { useEditedUser } from './useEditedUser'

export default function UpdateEmailScreen({ route }: EsScreen<'UpdateEmail'>) {
  const { mutateAsync: update } = useUpdateProfileMutation()
  const { user, sources } = useEditedUser(route.params.userId)
  const close = useCloseScreen()
  if (!user) return <PendingPage queries={sources} mayBeGone />
  return <UpdateEmail user={user} apiUpdateEmail={update} onSaved={close} />
}

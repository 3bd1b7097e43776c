import { useUpdateProfileMutation } from '@/api-sdk/common/user'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateFullName } from '@/shared/common-mobile/personal-info/UpdateFullName'
import type { BeScreen } from '../../../typed'
import { WithDependent } from '../WithDependent'

export default function UpdateFullNameScreen({ route }: BeScreen<'UpdateFullName'>) {
  const { userId } = route.params
  const { mutateAsync: update } = useUpdateProfileMutation()
  const close = useCloseScreen()
  return (
    <WithDependent userId={userId}>
      {({ dependent }) => <UpdateFullName user={dependent.user} apiUpdateFullName={update} onSaved={close} />}
    </WithDependent>
  )
}

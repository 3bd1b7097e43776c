import { useUpdateProfileMutation } from '@/api-sdk/common/user'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateEmail } from '@/shared/common-mobile/personal-info/UpdateEmail'
import type { BeScreen } from '../../../typed'
import { WithDependent } from '../WithDependent'

export default function UpdateEmailScreen({ route }: BeScreen<'UpdateEmail'>) {
  const { userId } = route.params
  const { mutateAsync: update } = useUpdateProfileMutation()
  const close = useCloseScreen()
  return (
    <WithDependent userId={userId}>
      {({ dependent }) => <UpdateEmail user={dependent.user} apiUpdateEmail={update} onSaved={close} />}
    </WithDependent>
  )
}

import { useAddressQuery } from '@/api-sdk/common/address'
import { useUpdateProfileMutation } from '@/api-sdk/common/user'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateAddress } from '@/shared/common-mobile/personal-info/UpdateAddress'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { BeScreen } from '../../../typed'

export default function UpdateAddressScreen({ route }: BeScreen<'UpdateAddress'>) {
  const { mutateAsync: update } = useUpdateProfileMutation()
  const address = useAddressQuery()
  const close = useCloseScreen()
  if (!address.data) return <PendingPage queries={[address]} />
  return (
    <UpdateAddress
      user={{ id: route.params.userId }}
      address={address.data}
      apiUpdateAddress={update}
      onSaved={close}
    />
  )
}

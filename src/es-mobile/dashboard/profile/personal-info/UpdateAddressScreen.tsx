import { useAddressQuery } from '@/api-sdk/common/address'
import { useApi } from '@/api-sdk/common/useApi'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateAddress } from '@/shared/common-mobile/personal-info/UpdateAddress'
import type { EsScreen } from '../../../typed'
import { Pending } from '../Pending'

export default function UpdateAddressScreen({ route }: EsScreen<'UpdateAddress'>) {
  const api = useApi()
  const address = useAddressQuery()
  const close = useCloseScreen()
  if (!address.data) return <Pending sources={[address]} />
  return (
    <UpdateAddress
      user={{ id: route.params.userId }}
      address={address.data}
      postalCodeLength={5}
      apiUpdateAddress={api.user.updateAddress}
      refreshUsers={address.refetch}
      onSaved={close}
    />
  )
}

import { useUpdateProfileMutation } from '@/api-sdk/common/user'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateAddress } from '@/shared/common-mobile/personal-info/UpdateAddress'
import { useRefreshUserAddress } from '@/shared/common-mobile/personal-info/useRefreshUserAddress'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import type { BeScreen } from '../../../typed'

export default function UpdateAddressScreen({ route }: BeScreen<'UpdateAddress'>) {
  const { mutateAsync: update } = useUpdateProfileMutation()
  const { data: address, loading, error, refresh } = useRefreshUserAddress()
  const close = useCloseScreen()

  if (loading) return <LoadingScreenContainer />
  if (!address) return <BeErrorScreen error={error} onPress={refresh} showLogoutButton={false} />
  return (
    <UpdateAddress
      user={{ id: route.params.userId }}
      address={address}
      postalCodeLength={4}
      apiUpdateAddress={update}
      onSaved={close}
    />
  )
}

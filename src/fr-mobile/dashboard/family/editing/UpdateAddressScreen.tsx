import { useCurrentUserId } from '@/api-sdk/core'
import { useIsUserAllowedToEditAddressQuery } from '@/api-sdk/fr/insurance/lookups'
import { useCreateOrUpdateAddressMutation } from '@/api-sdk/fr/profile/address'
import { useAddressQuery } from '@/api-sdk/fr/profile/user'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateAddress } from '@/shared/common-mobile/personal-info/UpdateAddress'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { holderOf, movesHousehold } from '../../../policy/enrollment'
import { isMember } from '../../../policy/isMember'
import { useMovesAlong } from '../../../policy/useMovesAlong'
import { type PersonProps } from '../WithPerson'
import { CannotEditProfile, editingScreen } from './editingScreen'

const NO_ADDRESS = { street: '', postalCode: '', city: '' }

export default editingScreen(AddressPage)

function AddressPage({ person, family }: PersonProps) {
  const close = useCloseScreen()
  const userId = useCurrentUserId()
  const address = useAddressQuery(person.userId)
  const isAllowed = useIsUserAllowedToEditAddressQuery(userId)
  const { mutateAsync: store } = useCreateOrUpdateAddressMutation()
  // An address that is entered for somebody else is where they alone live.
  const movesAlong = useMovesAlong(
    isMember(person, userId) && movesHousehold(person) ? address.data?.id : undefined,
  )

  if (isAllowed.data === false) return <CannotEditProfile keeper={holderOf(family)} />
  if (!isAllowed.data || address.data === undefined || movesAlong.pending.length)
    return <PendingPage queries={[address, isAllowed, ...movesAlong.pending]} />

  return (
    <UpdateAddress
      user={{ id: person.userId }}
      address={address.data ?? NO_ADDRESS}
      description={movesAlong.notice}
      postalCodeLength={5}
      apiUpdateAddress={(typed) => store({ ...typed, id: movesAlong.id })}
      onSaved={close}
    />
  )
}

import { useCurrentUserId } from '@/api-sdk/core'
import { useIsUserAllowedToEditAddressQuery } from '@/api-sdk/fr/insurance/lookups'
import { useCreateOrUpdateAddressMutation } from '@/api-sdk/fr/profile/address'
import { useAddressQuery } from '@/api-sdk/fr/profile/user'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateAddress } from '@/shared/common-mobile/personal-info/UpdateAddress'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { isChild } from '../../../identity/family'
import type { FrScreen } from '../../../typed'
import { isMember } from '../../../policy/isMember'
import { holderOf } from '../people'
import { type PersonProps } from '../WithPerson'
import { CannotEditProfile, WithEditablePerson } from './WithEditablePerson'

const NO_ADDRESS = { street: '', postalCode: '', city: '' }

export default function UpdateAddressScreen({ route }: FrScreen<'UpdateAddress'>) {
  return (
    <WithEditablePerson userId={route.params.userId}>
      {(known) => <AddressPage {...known} />}
    </WithEditablePerson>
  )
}

function AddressPage({ person, family }: PersonProps) {
  const close = useCloseScreen()
  const userId = useCurrentUserId()
  const address = useAddressQuery(person.userId)
  const isAllowed = useIsUserAllowedToEditAddressQuery(userId)
  const { mutateAsync: store } = useCreateOrUpdateAddressMutation()

  if (isAllowed.data === false) return <CannotEditProfile ownerFirstName={holderOf(family)?.firstName} />
  if (!isAllowed.data || address.data === undefined) return <PendingPage queries={[address, isAllowed]} />

  // A household can share one record. A relative who lives elsewhere gets their own, or the others would move too: also
  // a grown-up child, or a former partner, who enters it here. The holder moves them even after the policy's end.
  const isAdultOfHome = person.type === 'primary' || !(isChild(person) || person.isEnded)
  const movesAll = isMember(person, userId) && isAdultOfHome
  const id = movesAll ? address.data?.id : undefined
  return (
    <UpdateAddress
      user={{ id: person.userId }}
      address={address.data ?? NO_ADDRESS}
      postalCodeLength={5}
      apiUpdateAddress={(typed) => store({ ...typed, id })}
      onSaved={close}
    />
  )
}

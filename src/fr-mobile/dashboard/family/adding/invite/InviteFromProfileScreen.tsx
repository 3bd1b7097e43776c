import { useEffect, useState } from 'react'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useT, type FrScreen } from '../../../../typed'
import { ErrorScreen } from '../../../claims/error-screen/ErrorScreen'
import { AddBeneficiaryWrapper, Pending } from '../AddBeneficiaryWrapper'
import { InviteBeneficiary, InviteExplanation } from './InviteBeneficiary'

const TIME_TO_READ_MS = 1500

export default function InviteFromProfileScreen({ navigation, route }: FrScreen<'InviteBeneficiaryFromProfile'>) {
  const t = useT()
  const family = useBeneficiariesQuery(useCurrentUserId())
  const [isSent, setIsSent] = useState(false)

  useEffect(() => {
    if (!isSent) return
    const timer = setTimeout(() => navigation.isFocused() && navigation.navigate('UserProfileTab'), TIME_TO_READ_MS)
    return () => clearTimeout(timer)
  }, [isSent, navigation])

  if (!family.data) return <Pending queries={[family]} />
  const person = family.data.find((one) => isSameId(one.insuranceProfileId, route.params.insuranceProfileId))
  if (!person) return <ErrorScreen onPress={family.refetch} />

  const firstName = person.firstName ?? ''
  return (
    <AddBeneficiaryWrapper
      emoji="💌"
      navTitle={t('app:beneficiaryProfileScreen.body.invite.title')}
      title={t('onboarding:addBeneficiaryInviteScreen.title', { firstName })}
    >
      <InviteExplanation firstName={firstName} />
      <InviteBeneficiary beneficiary={person} redirectToNextStep={() => setIsSent(true)} />
    </AddBeneficiaryWrapper>
  )
}

import { useEffect, useState } from 'react'
import { useT, type FrScreen } from '../../../../typed'
import { WithPerson } from '../../WithPerson'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import { InviteBeneficiary, InviteExplanation } from './InviteBeneficiary'

const TIME_TO_READ_MS = 1500

export default function InviteFromProfileScreen({
  navigation,
  route,
}: FrScreen<'InviteBeneficiaryFromProfile'>) {
  const t = useT()
  const [isSent, setIsSent] = useState(false)

  useEffect(() => {
    if (!isSent) return
    const timer = setTimeout(() => navigation.navigate('UserProfileTab'), TIME_TO_READ_MS)
    return () => clearTimeout(timer)
  }, [isSent, navigation])

  return (
    <WithPerson insuranceProfileId={route.params.insuranceProfileId}>
      {({ person }) => (
        <AddBeneficiaryWrapper
          emoji="💌"
          navTitle={t('app:beneficiaryProfileScreen.body.invite.title')}
          title={t('onboarding:addBeneficiaryInviteScreen.title', { firstName: person.firstName })}
        >
          <InviteExplanation firstName={person.firstName} />
          <InviteBeneficiary beneficiary={person} redirectToNextStep={() => setIsSent(true)} />
        </AddBeneficiaryWrapper>
      )}
    </WithPerson>
  )
}

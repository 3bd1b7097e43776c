import { Screen } from '@/design-system'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { useT, type FrScreen } from '../../../../typed'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import { useAfterAdding } from '../useAfterAdding'
import { InviteBeneficiary, InviteExplanation } from './InviteBeneficiary'

export default function InviteScreen({ route }: FrScreen<'AddBeneficiaryInvite'>) {
  const t = useT()
  const { firstName = '', lastName } = useTmpBeneficiary()
  const showNext = useAfterAdding()
  const leave = () => showNext(route.params)
  return (
    <AddBeneficiaryWrapper
      emoji="💌"
      title={t('onboarding:addBeneficiaryInviteScreen.title', { firstName })}
      rightItem={<Screen.NavButton text={t('app:cta.later')} color="action700" onPress={leave} />}
    >
      <InviteExplanation firstName={firstName} />
      <InviteBeneficiary
        beneficiary={{ userId: route.params.userId, firstName, lastName }}
        redirectToNextStep={leave}
      />
    </AddBeneficiaryWrapper>
  )
}

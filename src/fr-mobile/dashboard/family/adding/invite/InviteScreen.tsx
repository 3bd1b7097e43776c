import { Screen } from '@/design-system'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { useT, type FrScreen } from '../../../../typed'
import { ErrorScreen } from '../../../claims/error-screen/ErrorScreen'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import { useAddBeneficiaryContext } from '../context'
import { InviteBeneficiary, InviteExplanation } from './InviteBeneficiary'

export default function InviteScreen({ navigation }: FrScreen<'AddBeneficiaryInvite'>) {
  const t = useT()
  const { firstName = '', lastName } = useTmpBeneficiary()
  const { created } = useAddBeneficiaryContext()
  if (!created) return <ErrorScreen />

  const { userId, insuranceProfileId } = created
  const leave = () => navigation.navigate('UserProfileTab', { newlyAddedBeneficiary: { insuranceProfileId } })
  return (
    <AddBeneficiaryWrapper
      emoji="💌"
      title={t('onboarding:addBeneficiaryInviteScreen.title', { firstName })}
      rightItem={<Screen.NavButton text={t('app:cta.later')} color="action700" onPress={leave} />}
    >
      <InviteExplanation firstName={firstName} />
      <InviteBeneficiary beneficiary={{ userId, firstName, lastName }} redirectToNextStep={leave} />
    </AddBeneficiaryWrapper>
  )
}

import { Screen } from '@/design-system'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { useT } from '../../../../typed'
import { ErrorScreen } from '../../../claims/error-screen/ErrorScreen'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import { useAddBeneficiaryContext } from '../context'
import { useAfterAdding } from '../useAfterAdding'
import { InviteBeneficiary, InviteExplanation } from './InviteBeneficiary'

export default function InviteScreen() {
  const t = useT()
  const { firstName = '', lastName } = useTmpBeneficiary()
  const { created } = useAddBeneficiaryContext()
  const showNext = useAfterAdding()
  if (!created) return <ErrorScreen />

  const leave = () => showNext(created)
  return (
    <AddBeneficiaryWrapper
      emoji="💌"
      title={t('onboarding:addBeneficiaryInviteScreen.title', { firstName })}
      rightItem={<Screen.NavButton text={t('app:cta.later')} color="action700" onPress={leave} />}
    >
      <InviteExplanation firstName={firstName} />
      <InviteBeneficiary
        beneficiary={{ userId: created.userId, firstName, lastName }}
        redirectToNextStep={leave}
      />
    </AddBeneficiaryWrapper>
  )
}

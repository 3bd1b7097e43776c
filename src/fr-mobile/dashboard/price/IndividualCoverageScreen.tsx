import { useCurrentUserId } from '@/api-sdk/core'
import { INDIVIDUAL_FREELANCER_CONFIG } from '@/api-sdk/fr/enums/contracts'
import { useHealthPlanQuery } from '@/api-sdk/fr/insurance/plans'
import { usePolicyContractQuery, useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { selectIndividualConfigForPlan } from '../../policy/contractRules'
import { useMyCoverPeriod } from '../../policy/useMyCoverPeriod'
import { useT, type FrScreen } from '../../typed'
import { IndividualCoverageDescription } from './IndividualCoverageDescription'
import { SubscribeOptionModalFinish } from './SubscribeOptionModalFinish'

export default function IndividualCoverageScreen({ navigation, route }: FrScreen<'IndividualCoverage'>) {
  const t = useT()
  const { showSuccessModal = false, startDate } = route.params ?? {}
  const user = useCurrentUserQuery()
  const policy = useUserPolicyQuery(useCurrentUserId())
  const contract = usePolicyContractQuery(policy.data?.id)
  const plan = useHealthPlanQuery(contract.data?.currentPlanId, undefined)
  const { state } = useMyCoverPeriod(policy.data)
  if (!user.data || (!plan.data && policy.data !== null))
    return <PendingPage queries={[user, policy, contract, plan]} />

  const context = user.data.guessGender
  const time = policy.data && state === 'toCome' ? 'title.toCome' : 'title'
  const config = selectIndividualConfigForPlan({ healthPlan: plan.data })
  const title = t(
    `app:individualCoverageScreen.individualConfigTitle.${config?.segment ?? 'individual_private'}`,
  )
  return (
    <ScreenContainer
      title={
        config === INDIVIDUAL_FREELANCER_CONFIG
          ? t(`app:individualCoverageScreen.${time}.freelancer`, { context })
          : t(`app:individualCoverageScreen.${time}.other`, { context, title })
      }
    >
      <IndividualCoverageDescription />
      {startDate && (
        <SubscribeOptionModalFinish
          visible={showSuccessModal}
          startDate={startDate}
          onClose={() => navigation.setParams({ showSuccessModal: false })}
        />
      )}
    </ScreenContainer>
  )
}

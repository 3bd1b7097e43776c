import {
  useContractInfoQuery,
  useCurrentOrLastCoverageInfoQuery,
  useFlexbenStatusQuery,
  useHealthCoverageQuery,
} from '@/api-sdk/be/cover'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { Alert, Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { AddDependentTypeOptions } from '@/shared/common-mobile/family/adding/AddDependentTypeOptions'
import { computeDependentContribution } from '@/shared/common-mobile/family/contribution'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { hasCoverToExtend } from '../../../member/coverageStatus'
import { useT, type BeScreen } from '../../../typed'
import { lateJoinersRule } from '../../coverage/delays/lateJoinersRule'
import { Footer } from '../../coverage/Footer'
import { entryOf, partnerOf } from '../people'
import { ConditionsLink } from './ConditionsLink'
import { useAnswers } from './context'
import { afterType, showsShares, type Answers } from './steps'
import { WaitingPeriodBanner } from './WaitingPeriodBanner'

export default function HomeScreen({ navigation }: BeScreen<'AddDependentHome'>) {
  const t = useT()
  const today = useToday()
  const [, setAnswers] = useAnswers()
  const user = useCurrentUserQuery()
  const dependents = useDependentsQuery({})
  const contract = useContractInfoQuery({})
  const flexben = useFlexbenStatusQuery()
  const cover = useHealthCoverageQuery(user.data?.id)
  const coverage = useCurrentOrLastCoverageInfoQuery()
  const needed = [user, dependents, contract, cover, coverage]
  if (!dependents.data || !contract.data || !cover.data || !coverage.data || flexben.isLoading)
    return <PendingPage queries={needed} />
  const isPrimary = entryOf(dependents.data, user.data?.id)?.type === 'primary'

  const pricing = contract.data
  const share = (type: Answers['type']) =>
    showsShares(flexben.data) ? computeDependentContribution(type, pricing) : undefined

  function start(type: Answers['type']) {
    setAnswers({ type })
    navigation.navigate(afterType({ type }, pricing))
  }

  return (
    <StepPage emoji="🏡" title={t('userProfile:profile.addDependent.home.title')}>
      <ConditionsLink />
      {isPrimary && hasCoverToExtend(coverage.data, today) ? (
        <>
          {pricing.affiliationDelay && <Text>{lateJoinersRule(pricing.affiliationDelay, t)}</Text>}
          <WaitingPeriodBanner
            planCoverages={pricing.dependentCoverageModule?.coverages ?? []}
            waitingPeriod={cover.data.waitingPeriod}
          />
          <AddDependentTypeOptions
            hasPartner={Boolean(partnerOf(dependents.data))}
            partnerContribution={share('partner')}
            childContribution={share('child')}
            onPressPartner={() => start('partner')}
            onPressChild={() => start('child')}
          />
        </>
      ) : (
        <>
          <Alert
            variant="informative"
            description={t(
              isPrimary ? 'app:coverage.banner.noCoverage' : 'app:profile.addDependent.home.onlyPrimary',
            )}
          />
          {isPrimary && <Footer />}
        </>
      )}
    </StepPage>
  )
}

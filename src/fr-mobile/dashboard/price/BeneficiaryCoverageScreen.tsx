import { useCurrentUserId } from '@/api-sdk/core'
import { useUserStatesWithDerivedDataQuery } from '@/api-sdk/fr/insurance/userStates'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../typed'
import { CompanyCoverageDescription } from './CompanyCoverageDescription'
import { IndividualCoverageDescription } from './IndividualCoverageDescription'

const KINDS = {
  EmployeeBeneficiaryCoverage: {
    texts: 'app:employeeBeneficiaryCoverageScreen',
    Description: CompanyCoverageDescription,
  },
  IndividualBeneficiaryCoverage: {
    texts: 'app:individualBeneficiaryCoverageScreen',
    Description: IndividualCoverageDescription,
  },
} as const

/** Its title tells through whom the member is covered, or will be. */
export default function BeneficiaryCoverageScreen({ route }: FrScreen<keyof typeof KINDS>) {
  const { texts, Description } = KINDS[route.name]
  const t = useT()
  const context = useCurrentUserQuery().data?.guessGender
  const states = useUserStatesWithDerivedDataQuery(useCurrentUserId())
  const { raw, derived } = states.data
  if (!raw) return <PendingPage queries={[{ ...states, data: raw }]} />

  const { activeBeneficiaryState: active, futureStates } = derived
  const coming = active ? undefined : futureStates.find(({ type }) => type === 'beneficiary')
  const firstName = (active ?? coming)?.primaryUserFirstName
  const time = coming ? 'title.toCome' : 'title'
  const title = firstName
    ? t(`${texts}.${time}.withName`, { context, firstName })
    : t(`${texts}.${time}.withoutName`, { context })
  return (
    <ScreenContainer title={title}>
      <Description />
    </ScreenContainer>
  )
}

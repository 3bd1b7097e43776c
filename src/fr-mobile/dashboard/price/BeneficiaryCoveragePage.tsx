import type { ReactNode } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useUserStatesWithDerivedDataQuery } from '@/api-sdk/fr/insurance/userStates'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../typed'

interface Props {
  texts: 'app:employeeBeneficiaryCoverageScreen' | 'app:individualBeneficiaryCoverageScreen'
  children: ReactNode
}

/** Its title tells through whom the member is covered, or will be. */
export function BeneficiaryCoveragePage({ texts, children }: Props) {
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
  return <ScreenContainer title={title}>{children}</ScreenContainer>
}

import { useState } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { useCurrentUserQuery } from '@/api-sdk/es/profile'
import { Screen, Spacer } from '@/design-system'
import { UserProfileDependentsBar } from '@/shared/common-mobile/family/UserProfileDependentsBar'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { InlineError } from '../../../screens/InlineError'
import { MemberCard } from './MemberCard'

export function InsuranceCardsList() {
  const { data: user } = useCurrentUserQuery()
  const family = useUserDependentsQuery()
  const contract = useContractInfoQuery()
  const [chosen, setChosen] = useState(0)

  const dependents = listedSoFar(family.data)
  // The family can shrink while this tab stays mounted.
  const index = Math.min(chosen, dependents.length - 1)
  const dependent = dependents[index]
  if (family.isLoading || contract.isLoading) return <LoadingScreen />
  if (!user || !dependent || !contract.data)
    return <InlineError onPress={() => Promise.all([family.refetch(), contract.refetch()])} />

  return (
    <>
      {dependents.length > 1 && (
        <>
          <UserProfileDependentsBar
            variant="secondary"
            currentUser={user}
            dependents={dependents}
            currentSelectedTab={dependent}
            onDependentChange={(other) => setChosen(dependents.indexOf(other))}
            addDependentEnabled={false}
          />
          <Spacer size="$px24" />
        </>
      )}
      <Screen.Wrapper>
        <MemberCard dependent={dependent} index={index} coverageStartDate={contract.data.coverageStartDate} />
      </Screen.Wrapper>
    </>
  )
}

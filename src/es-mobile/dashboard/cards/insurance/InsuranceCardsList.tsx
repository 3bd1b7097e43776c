import { useState } from 'react'
import { isSameId, listedSoFar } from '@/api-sdk/core'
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
  const [chosenId, setChosenId] = useState<number>()

  const dependents = listedSoFar(family.data)
  // The member's own card comes first, also when the policy is their partner's.
  const dependent =
    dependents.find(({ id }) => id === chosenId) ??
    dependents.find((one) => isSameId(one.user.id, user?.id)) ??
    dependents[0]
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
            onDependentChange={({ id }) => setChosenId(id)}
            addDependentEnabled={false}
          />
          <Spacer size="$px24" />
        </>
      )}
      <Screen.Wrapper>
        <MemberCard
          dependent={dependent}
          index={dependents.indexOf(dependent)}
          coverageStartDate={contract.data.coverageStartDate}
        />
      </Screen.Wrapper>
    </>
  )
}

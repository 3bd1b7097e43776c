import { useState } from 'react'
import { isSameId, listedSoFar } from '@/api-sdk/core'
import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { useCurrentUserQuery } from '@/api-sdk/es/profile'
import { Screen, Spacer } from '@/design-system'
import { UserProfileDependentsBar } from '@/shared/common-mobile/family/UserProfileDependentsBar'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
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
  // It only tells the first day of a cover to come, and a clinic asks for the number at once.
  const isHeldBack = useHoldBack(contract.isLoading)
  if (family.isLoading || isHeldBack) return <LoadingScreen />
  if (!user || !dependent) return <InlineError onPress={family.refetch} />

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
          coverageStartDate={contract.data?.coverageStartDate}
        />
      </Screen.Wrapper>
    </>
  )
}

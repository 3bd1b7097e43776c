import { useState } from 'react'
import { useRequiredDocumentsPerCareActTypeQuery } from '@/api-sdk/be/claims'
import { useToday } from '@/foundation/today'
import { useMayLackSomebody } from '@/shared/common-mobile/family/useMayLackSomebody'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { usePeopleToClaimFor } from '../../member/forWhom'
import type { BeScreen } from '../../typed'
import { ClaimProvider } from './context'
import type { ClaimStart } from './feature'
import { firstStep, onlyPerson } from './steps'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'

export default function GetReimbursedNavigator({ route }: BeScreen<'GetReimbursedFlow'>) {
  const { beneficiaryId, requestType } = route.params ?? {}
  const today = useToday()
  const people = usePeopleToClaimFor()
  const { mayLackSomebody, isHeldBack } = useMayLackSomebody(people)
  const isUnsure = people.isIncomplete || mayLackSomebody
  // The reasons load while the member chooses the person.
  useRequiredDocumentsPerCareActTypeQuery()

  return (
    <WhenLoaded query={people} isWaiting={isHeldBack}>
      {(dependents) => (
        <Flow
          start={{
            requestType,
            beneficiaryId: isUnsure ? undefined : onlyPerson(dependents, today, beneficiaryId),
          }}
        />
      )}
    </WhenLoaded>
  )
}

function Flow(props: { start: ClaimStart }) {
  const [start] = useState(props.start)
  return (
    <ClaimProvider start={start}>
      <Stack first={firstStep(start)} />
    </ClaimProvider>
  )
}

import { useState } from 'react'
import { useRequiredDocumentsPerCareActTypeQuery } from '@/api-sdk/be/claims'
import { useToday } from '@/foundation/today'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { useMayLackSomebody, usePeopleToClaimFor } from '../../member/forWhom'
import type { BeScreen } from '../../typed'
import { ClaimProvider } from './context'
import type { ClaimStart } from './feature'
import { firstStep, onlyPerson } from './steps'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'

export default function GetReimbursedNavigator({ route }: BeScreen<'GetReimbursedFlow'>) {
  const { beneficiaryId, requestType } = route.params ?? {}
  const today = useToday()
  const people = usePeopleToClaimFor()
  const mayLackSomebody = useMayLackSomebody(people)
  // On a bad line the member is asked for whom it is, rather than kept waiting.
  const isHeldBack = useHoldBack(mayLackSomebody)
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

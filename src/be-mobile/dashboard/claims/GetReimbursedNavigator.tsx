import { useState } from 'react'
import {
  useDependentsForReimbursementQuery,
  useRequiredDocumentsPerCareActTypeQuery,
} from '@/api-sdk/be/claims'
import { useToday } from '@/foundation/today'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import type { BeScreen } from '../../typed'
import { ClaimProvider } from './context'
import type { ClaimStart } from './feature'
import { firstStep, onlyPerson } from './steps'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'

export default function GetReimbursedNavigator({ route }: BeScreen<'GetReimbursedFlow'>) {
  const { beneficiaryId, requestType } = route.params ?? {}
  const today = useToday()
  const people = useDependentsForReimbursementQuery()
  // The reasons load while the member chooses the person.
  useRequiredDocumentsPerCareActTypeQuery()

  // A saved list may lack somebody who was added since, so only a fresh one skips the question.
  const isWaiting = people.data && people.data.length < 2 && people.isFetching && !people.isFetchedAfterMount
  return (
    <WhenLoaded query={people} isWaiting={isWaiting}>
      {(dependents) => (
        <Flow
          start={{
            requestType,
            beneficiaryId: people.isIncomplete ? undefined : onlyPerson(dependents, today, beneficiaryId),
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

import { useMayLackSomebody } from '@/shared/common-mobile/family/useMayLackSomebody'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { usePeopleToActFor } from '../../../member/forWhom'
import { HospitalFlowProvider } from './context'

export default function HospitalNavigator() {
  const family = usePeopleToActFor()
  const { mayLackSomebody, isHeldBack } = useMayLackSomebody(family)
  return (
    <WhenLoaded query={family} isWaiting={isHeldBack}>
      {(people) => (
        <HospitalFlowProvider people={people} isAlone={people.length === 1 && !mayLackSomebody}>
          <Stack />
        </HospitalFlowProvider>
      )}
    </WhenLoaded>
  )
}

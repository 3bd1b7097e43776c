import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { mayLackSomebody, usePeopleToActFor } from '../../../member/forWhom'
import { HospitalFlowProvider } from './context'

export default function HospitalNavigator() {
  const family = usePeopleToActFor()
  return (
    <WhenLoaded query={family} isWaiting={mayLackSomebody(family)}>
      {(people) => (
        <HospitalFlowProvider people={people}>
          <Stack />
        </HospitalFlowProvider>
      )}
    </WhenLoaded>
  )
}

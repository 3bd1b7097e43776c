import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useMayLackSomebody, usePeopleToActFor } from '../../../member/forWhom'
import { HospitalFlowProvider } from './context'

export default function HospitalNavigator() {
  const family = usePeopleToActFor()
  const isWaiting = useMayLackSomebody(family)
  return (
    <WhenLoaded query={family} isWaiting={isWaiting}>
      {(people) => (
        <HospitalFlowProvider people={people}>
          <Stack />
        </HospitalFlowProvider>
      )}
    </WhenLoaded>
  )
}

import { useDependentsQuery } from '@/api-sdk/be/family'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { HospitalFlowProvider } from './context'

export default function HospitalNavigator() {
  const family = useDependentsQuery({ usePrivacySettings: true })
  return (
    <WhenLoaded query={family}>
      {(people) => (
        <HospitalFlowProvider people={people}>
          <Stack />
        </HospitalFlowProvider>
      )}
    </WhenLoaded>
  )
}

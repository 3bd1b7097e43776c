import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { HospitalFlowProvider } from './context'

export default function HospitalNavigator() {
  return (
    <HospitalFlowProvider>
      <Stack />
    </HospitalFlowProvider>
  )
}

import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function DeliveryScreen() {
  return <StepPage title="" />
}

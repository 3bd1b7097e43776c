import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function SuccessScreen() {
  return <StepPage title="" />
}

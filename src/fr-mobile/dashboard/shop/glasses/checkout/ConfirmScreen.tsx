import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function ConfirmScreen() {
  return <StepPage title="" />
}

import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function PrescriptionCheckerScreen() {
  return <StepPage title="" />
}

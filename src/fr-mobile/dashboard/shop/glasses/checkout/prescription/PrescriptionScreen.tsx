import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function PrescriptionScreen() {
  return <StepPage title="" />
}

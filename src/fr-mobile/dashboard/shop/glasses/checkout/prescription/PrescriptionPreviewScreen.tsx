import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function PrescriptionPreviewScreen() {
  return <StepPage title="" />
}

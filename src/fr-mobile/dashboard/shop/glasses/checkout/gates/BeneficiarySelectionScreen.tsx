import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function BeneficiarySelectionScreen() {
  return <StepPage title="" />
}

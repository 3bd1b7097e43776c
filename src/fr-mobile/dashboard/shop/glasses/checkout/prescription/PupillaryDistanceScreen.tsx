import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function PupillaryDistanceScreen() {
  return <StepPage title="" />
}

import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function BlueFilterOptionScreen() {
  return <StepPage title="" />
}

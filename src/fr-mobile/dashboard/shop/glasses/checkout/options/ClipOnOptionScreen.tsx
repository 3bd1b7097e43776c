import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function ClipOnOptionScreen() {
  return <StepPage title="" />
}

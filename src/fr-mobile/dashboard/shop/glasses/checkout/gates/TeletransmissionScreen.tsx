import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function TeletransmissionScreen() {
  return <StepPage title="" />
}

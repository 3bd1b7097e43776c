import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function AniFirstMonthScreen() {
  return <StepPage title="" />
}

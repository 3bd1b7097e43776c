import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function AniScreen() {
  return <StepPage title="" />
}

import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { SurveyProvider } from '../context'

export default function HealthSurveyNavigator() {
  return (
    <SurveyProvider>
      <Stack />
    </SurveyProvider>
  )
}

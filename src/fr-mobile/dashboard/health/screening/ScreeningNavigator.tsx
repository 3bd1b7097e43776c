import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { ScreeningProvider } from './context'

export default function ScreeningNavigator() {
  return (
    <ScreeningProvider>
      <Stack />
    </ScreeningProvider>
  )
}

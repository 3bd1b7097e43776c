import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { AuthorizationProvider } from './context'

export default function AuthorizationsNavigator() {
  return (
    <AuthorizationProvider>
      <Stack />
    </AuthorizationProvider>
  )
}

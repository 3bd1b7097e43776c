import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { GeneralNotificationPermission } from './GeneralNotificationPermission'

export default function PostOnboardingNotificationPermissionScreen() {
  return <GeneralNotificationPermission onContinue={useCloseScreen()} />
}

import { LoginScreen } from '@/shared/common-mobile/sign-in/LoginScreen'

export default function CaLoginScreen() {
  return <LoginScreen emailPlaceholder="marie@example.ca" />
}

import { HashingLoginScreen } from '@/shared/common-mobile/sign-in/HashingLoginScreen'

export default function BeLoginScreen() {
  return <HashingLoginScreen emailPlaceholder="emma@example.be" />
}

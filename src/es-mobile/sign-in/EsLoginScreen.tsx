import { HashingLoginScreen } from '@/shared/common-mobile/sign-in/HashingLoginScreen'

export default function EsLoginScreen() {
  return <HashingLoginScreen emailPlaceholder="marta@example.es" />
}

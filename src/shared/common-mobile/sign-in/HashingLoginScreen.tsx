import { useEncryptionPasswordHash } from '@/encryption/useEncryptionPasswordHash'
import { useConfig } from '../config/ConfigProvider'
import { LoginScreen } from './LoginScreen'

/** The sign-in of a country that has doctors: it keeps the password's hash, which opens the member's keys. */
export function HashingLoginScreen({ emailPlaceholder }: { emailPlaceholder: string }) {
  const { ENCRYPTION_PASSWORD_HASH_KEY } = useConfig()
  const { computeAndSavePasswordHash } = useEncryptionPasswordHash()
  return (
    <LoginScreen
      emailPlaceholder={emailPlaceholder}
      onPostLogin={({ password }) => computeAndSavePasswordHash(password, ENCRYPTION_PASSWORD_HASH_KEY)}
    />
  )
}

import { useEncryptionPasswordHash } from '@/encryption/useEncryptionPasswordHash'
import { LoginScreen } from '@/shared/common-mobile/sign-in/LoginScreen'
import { useBeConfig } from '../config'

export default function BeLoginScreen() {
  const { ENCRYPTION_PASSWORD_HASH_KEY } = useBeConfig()
  const { computeAndSavePasswordHash } = useEncryptionPasswordHash()
  return (
    <LoginScreen
      emailPlaceholder="emma@example.be"
      onPostLogin={({ password }) => computeAndSavePasswordHash(password, ENCRYPTION_PASSWORD_HASH_KEY)}
    />
  )
}

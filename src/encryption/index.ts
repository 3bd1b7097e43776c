// This brings `jose` along. What loads before sign-in imports ./EncryptionProvider and
// ./useEncryptionPasswordHash by their paths.
export { EncryptionContext, EncryptionProvider, useEncryptionReset } from './EncryptionProvider'
export {
  useEncryptionDoctorGroupKeysQuery,
  useEncryptionKeyByAppIdsQuery,
  useEncryptionKeysQuery,
} from './endpoints'
export { decryptData, encryptForMultipleRecipients, type EncryptionRecipient } from './jwe'
export { useEncryptionKeys } from './memberKeys/useEncryptionKeys'
export { useEncryptionDoctorGroupPublicKey } from './useEncryptionDoctorGroupPublicKey'
export { useEncryptionPasswordHash } from './useEncryptionPasswordHash'

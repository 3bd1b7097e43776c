import { useMemo } from 'react'
import {
  decryptData,
  encryptForMultipleRecipients,
  useEncryptionDoctorGroupPublicKey,
  useEncryptionKeys,
  type EncryptionRecipient,
} from '@/encryption'
import { decodeText } from '@/encryption/bytes'
import { files } from '@/platform/files'
import { Logger } from '@/foundation/logger'

/** The member's key pair isn't on this phone: the security check can bring it. */
export class MissingKeyError extends Error {
  name = 'MissingKeyError'
}

type Data = Parameters<typeof encryptForMultipleRecipients>[0]

function warned(error: Error) {
  Logger.warn(error.message)
  return error
}

/** What a member writes or attaches can be read by that member and by the doctors, and by nobody else. */
export function useEncryptionForKivoClinicMember() {
  const { getEncryptionKeys } = useEncryptionKeys()
  const { getPublicKey } = useEncryptionDoctorGroupPublicKey()

  return useMemo(() => {
    async function doctors(): Promise<EncryptionRecipient> {
      const publicKey = await getPublicKey()
      if (!publicKey) throw warned(new Error('Encryption is not ready yet missing doctorPublicKey'))
      return { principalType: 'group', publicKey }
    }

    async function encrypt(data: Data) {
      const keys = await getEncryptionKeys()
      if (!keys) throw warned(new MissingKeyError('Encryption is not ready yet missing encryptionKeys'))
      const member = { principalType: 'user', publicKey: keys.publicKey } as const
      return encryptForMultipleRecipients(data, [member, await doctors()])
    }

    return {
      encrypt,
      encryptOnlyForDoctor: async (data: Data) => encryptForMultipleRecipients(data, [await doctors()]),

      async decryptString(envelope: Parameters<typeof decryptData>[0]) {
        const keys = await getEncryptionKeys()
        if (!keys) throw new MissingKeyError('Decryption is not ready yet missing encryptionKeys')
        return decodeText(await decryptData(envelope, keys.privateKey))
      },

      /** The envelope of the file's bytes, as JSON text. */
      readAndEncryptFile: async (uri: string) => JSON.stringify(await encrypt(await files.read(uri))),
    }
  }, [getEncryptionKeys, getPublicKey])
}

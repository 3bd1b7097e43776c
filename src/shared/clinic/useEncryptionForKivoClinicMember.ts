import { use, useMemo } from 'react'
import { SessionEndedError } from '@/api-sdk/core'
import {
  decryptData,
  EncryptionContext,
  encryptForMultipleRecipients,
  useEncryptionDoctorGroupPublicKey,
  useEncryptionKeys,
  type EncryptionRecipient,
} from '@/encryption'
import { decodeText } from '@/encryption/bytes'
import { files } from '@/platform/files'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { Logger } from '@/foundation/logger'

/** The member's key pair isn't on this phone: the security check can bring it. */
export class MissingKeyError extends Error {
  name = 'MissingKeyError'
}

type Data = Parameters<typeof encryptForMultipleRecipients>[0]
type Envelope = Parameters<typeof decryptData>[0]

function warned(error: Error) {
  Logger.warn(error.message)
  return error
}

/** What a member writes or attaches can be read by that member and by the doctors, and by nobody else. */
export function useEncryptionForKivoClinicMember() {
  const keyring = use(EncryptionContext)
  const { getEncryptionKeys, getOwnPublicKey } = useEncryptionKeys()
  const { getPublicKey } = useEncryptionDoctorGroupPublicKey()

  return useMemo(() => {
    async function doctors(): Promise<EncryptionRecipient> {
      // What is missing tells more than that the wait for it has ended.
      const publicKey = await getPublicKey().catch(() => undefined)
      if (!publicKey) throw warned(new Error('Encryption is not ready yet missing doctorPublicKey'))
      return { principalType: 'group', publicKey }
    }

    async function encrypt(data: Data) {
      const publicKey = await getOwnPublicKey()
      if (!publicKey) {
        const reason = 'Encryption is not ready yet missing encryptionKeys'
        // A new sign-in, which the security check asks for, brings nothing that only a request has failed to bring.
        throw warned(keyring.get().decryptionFailed ? new MissingKeyError(reason) : new Error(reason))
      }
      const member = { principalType: 'user', publicKey } as const
      return encryptForMultipleRecipients(data, [member, await doctors()])
    }

    async function decrypt(envelope: Envelope) {
      const keys = await getEncryptionKeys()
      if (!keys) throw new MissingKeyError('Decryption is not ready yet missing encryptionKeys')
      return decryptData(envelope, keys.privateKey)
    }

    return {
      encrypt,
      encryptOnlyForDoctor: async (data: Data) => encryptForMultipleRecipients(data, [await doctors()]),

      decryptString: async (envelope: Envelope) => decodeText(await decrypt(envelope)),

      /** The envelope of the file's bytes, as JSON text. */
      readAndEncryptFile: async (uri: string) => JSON.stringify(await encrypt(await files.read(uri))),

      /** The address of a readable copy, until the next start or sign-out. No viewer opens it without its extension. */
      async readAndDecryptFile(uri: string, extension: string) {
        const bytes = await decrypt(decodeText(await files.read(uri)))
        const copy = await files.write('downloads', `${generateStringIdentifier()}.${extension}`, bytes)
        if (!keyring.get().isCleared) return copy
        // The member signed out meanwhile, and the folder may have been emptied already.
        await files.remove(copy)
        throw new SessionEndedError()
      },
    }
  }, [keyring, getEncryptionKeys, getOwnPublicKey, getPublicKey])
}

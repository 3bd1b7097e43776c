import { exportPKCS8, exportSPKI, generateKeyPair, importPKCS8, importSPKI } from 'jose'
import { KEY_WRAPPING_ALG, RSA_MODULUS_LENGTH } from './constants'

/** False in a page that isn't served securely. */
export const isEncryptionAvailable = () => globalThis.crypto?.subtle !== undefined

export async function generateKeysAsPKCS8PEM() {
  const { publicKey, privateKey } = await generateKeyPair(KEY_WRAPPING_ALG, {
    modulusLength: RSA_MODULUS_LENGTH,
    extractable: true,
  })
  return { publicKeyAsPEM: await exportSPKI(publicKey), privateKeyAsPEM: await exportPKCS8(privateKey) }
}

export const importPublicKey = (pem: string) => importSPKI(pem, KEY_WRAPPING_ALG, { extractable: true })
export const importPrivateKey = (pem: string) => importPKCS8(pem, KEY_WRAPPING_ALG)

export const importKeyPair = async (publicPem: string, privatePem: string): Promise<CryptoKeyPair> => ({
  publicKey: await importPublicKey(publicPem),
  privateKey: await importPrivateKey(privatePem),
})

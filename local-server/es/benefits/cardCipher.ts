// The card issuer's side of a reveal. Its AES is WebCrypto's, so that it checks the app's and doesn't mirror it.
import forge from 'node-forge'
import { refuse } from '../../http'

const { asn1, pki, util } = forge
const BLOCK = 16
/** The initialisation vector that the app uses when it has no setting. */
const ZEROS = new Uint8Array(BLOCK)

type Bytes = Uint8Array<ArrayBuffer>

const toBinary = (bytes: ArrayBuffer | Uint8Array) => String.fromCharCode(...new Uint8Array(bytes))
const fromBinary = (text: string) => Uint8Array.from(text, (letter) => letter.charCodeAt(0))
const toHex = (bytes: Uint8Array) => util.bytesToHex(toBinary(bytes))
const fromHex = (hex: string) => fromBinary(util.hexToBytes(hex))

async function createKeyPair() {
  const pair = await crypto.subtle.generateKey(
    { name: 'RSA-OAEP', modulusLength: 2048, publicExponent: Uint8Array.of(1, 0, 1), hash: 'SHA-256' },
    true,
    ['encrypt', 'decrypt'],
  )
  const pkcs8 = toBinary(await crypto.subtle.exportKey('pkcs8', pair.privateKey))
  return {
    publicKey: btoa(toBinary(await crypto.subtle.exportKey('spki', pair.publicKey))),
    // WebCrypto has no PKCS #1 v1.5 decryption.
    privateKey: pki.privateKeyFromAsn1(asn1.fromDer(pkcs8)) as forge.pki.rsa.PrivateKey,
  }
}

type Secret = 'pin' | 'pan'

// Making a pair is slow, so all worlds share them.
const pairs: Partial<Record<Secret, ReturnType<typeof createKeyPair>>> = {}
export const keyPairFor = (secret: Secret) => (pairs[secret] ??= createKeyPair())

export async function unwrapKey(secret: Secret, wrappedHex = '') {
  const { privateKey } = await keyPairFor(secret)
  try {
    const key = fromBinary(privateKey.decrypt(util.hexToBytes(wrappedHex), 'RSAES-PKCS1-V1_5'))
    if (key.length !== 32) throw new Error('Not an AES-256 key')
    return await crypto.subtle.importKey('raw', key, 'AES-CBC', false, ['encrypt'])
  } catch {
    return refuse(400, 400, 'INVALID_AES_KEY')
  }
}

const encrypt = async (key: CryptoKey, bytes: Bytes) =>
  new Uint8Array(await crypto.subtle.encrypt({ name: 'AES-CBC', iv: ZEROS }, key, bytes))

/** After a vector of zeros, the first block of CBC is that of ECB. */
const encryptBlock = async (key: CryptoKey, block: Bytes) => (await encrypt(key, block)).slice(0, BLOCK)

/** Format 4 of ISO 9564-1. */
export async function encryptPin(key: CryptoKey, pin: string, token: string) {
  const noise = toHex(crypto.getRandomValues(new Uint8Array(8)))
  const pinField = fromHex(`4${pin.length.toString(16)}${pin}`.padEnd(16, 'a') + noise)
  const panField = fromHex(`4${token}`.padEnd(32, '0'))
  const mixed = (await encryptBlock(key, pinField)).map((byte, index) => byte ^ (panField[index] ?? 0))
  return toHex(await encryptBlock(key, mixed))
}

/** The issuer pads its text once more than the cipher does. */
export const encryptDetails = async (key: CryptoKey, details: object) =>
  toHex(await encrypt(key, fromBinary(JSON.stringify(details) + '\u0010'.repeat(BLOCK))))

// Heavy: load it with `import()`, once a secret is asked for.
import forge from 'node-forge/lib/forge'
// What these add to it; the whole library weighs four times as much.
import 'node-forge/lib/aes'
import 'node-forge/lib/rsa'

const { asn1, cipher, pki, util } = forge

export class PaymentAESEncryptionError extends Error {
  override name = 'PaymentAESEncryptionError'
}

/** As a binary text. It throws without a secure source, where the library's own would take `Math.random`. */
const randomBytes = (count: number) => String.fromCharCode(...crypto.getRandomValues(new Uint8Array(count)))

/** RSAES-PKCS1-v1_5, written out so that its padding comes from `randomBytes` too. */
function padForRsa(message: string, length: number) {
  const wanted = length - message.length - 3
  if (wanted < 8) throw new Error('The key is too short')
  let padding = ''
  while (padding.length < wanted) padding += randomBytes(wanted - padding.length).replaceAll('\0', '')
  return `\0\x02${padding}\0${message}`
}

/** The cause is dropped, since it may quote a secret. */
function orFail<Result>(message: string, work: () => Result) {
  try {
    return work()
  } catch {
    throw new PaymentAESEncryptionError(message)
  }
}

function decryptBlock(key: string, block: string) {
  const aes = cipher.createDecipher('AES-ECB', key)
  aes.start()
  aes.update(util.createBuffer(block))
  // The block has no padding, so none must be stripped. The library's types lack this argument.
  ;(aes.finish as (unpad: () => boolean) => boolean)(() => true)
  return aes.output.getBytes()
}

/** The app's side of one reveal: a fresh AES key goes to the server wrapped, and opens its answer. All texts are hexadecimal. */
export class PaymentAESEncryption {
  private publicKey?: forge.pki.rsa.PublicKey
  private aesKey?: string

  constructor(private readonly initialisationVector: string) {}

  static generateRandomKey = () => util.bytesToHex(randomBytes(32))

  loadPublicKey(base64: string) {
    this.publicKey = pki.publicKeyFromAsn1(asn1.fromDer(util.decode64(base64)))
    return this
  }

  encrypt(aesKey: string) {
    const { publicKey } = this
    if (!publicKey) throw new PaymentAESEncryptionError('You should load public key first')
    this.aesKey = aesKey
    return orFail('Error occured during encryption', () => {
      const padded = padForRsa(util.hexToBytes(aesKey), Math.ceil(publicKey.n.bitLength() / 8))
      return util.bytesToHex(publicKey.encrypt(padded, 'RAW'))
    })
  }

  /** Gives Latin-1 text. */
  decrypt(ciphertext: string) {
    const key = this.keyBytes()
    return orFail('Error occured during decryption', () => {
      const aes = cipher.createDecipher('AES-CBC', key)
      aes.start({ iv: util.hexToBytes(this.initialisationVector) })
      aes.update(util.createBuffer(util.hexToBytes(ciphertext)))
      if (!aes.finish()) throw new Error('Wrong padding')
      return aes.output.getBytes()
    })
  }

  /** Format 4 of ISO 9564-1. `token` is the card number of 16 digits that the block is bound to. */
  decryptCardPin(pinBlock: string, token: string) {
    const key = this.keyBytes()
    return orFail('Error occured during pin extraction', () => {
      const panField = util.hexToBytes(`4${token}`.padEnd(32, '0'))
      const mixed = decryptBlock(key, util.hexToBytes(pinBlock))
      const pinField = util.bytesToHex(decryptBlock(key, util.xorBytes(mixed, panField, 16)))
      const length = parseInt(pinField.charAt(1), 16)
      const pin = pinField.slice(2, 2 + length)
      // A wrong key gives noise, which must not pass for a PIN.
      if (!pinField.startsWith('4') || !/^\d{4,12}$/.test(pin)) throw new Error('Not a PIN field')
      return pin
    })
  }

  private keyBytes() {
    if (!this.aesKey)
      throw new PaymentAESEncryptionError('AES Key is not set. You should encrypt a key first')
    return util.hexToBytes(this.aesKey)
  }
}

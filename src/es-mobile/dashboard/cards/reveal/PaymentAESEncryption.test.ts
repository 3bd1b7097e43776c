import {
  encryptDetails,
  encryptPin,
  keyPairFor,
  unwrapKey,
} from '../../../../../local-server/es/benefits/cardCipher'
import { PaymentAESEncryption } from './PaymentAESEncryption'

const TOKEN = '9000000000006105'

async function exchange() {
  const cipher = new PaymentAESEncryption('00'.repeat(16)).loadPublicKey((await keyPairFor('pin')).publicKey)
  return { cipher, key: await unwrapKey('pin', cipher.encrypt(PaymentAESEncryption.generateRandomKey())) }
}

afterEach(() => jest.restoreAllMocks())

test.each(['0042', '123456789012'])('the issuer’s block gives the PIN %s', async (pin) => {
  const { cipher, key } = await exchange()
  expect(cipher.decryptCardPin(await encryptPin(key, pin, TOKEN), TOKEN)).toBe(pin)
})

test('the details come back as they were sent', async () => {
  const { cipher, key } = await exchange()
  expect(cipher.decrypt(await encryptDetails(key, { name: 'MUÑOZ' }))).toContain('{"name":"MUÑOZ"}')
})

test('a block that doesn’t open never passes for a PIN', async () => {
  const { cipher } = await exchange()
  cipher.encrypt('11'.repeat(32))
  for (const block of ['', 'ab', '22'.repeat(16)])
    expect(() => cipher.decryptCardPin(block, TOKEN)).toThrow('Error occured during pin extraction')
})

test('without secure random bytes there is neither a key nor a wrapping', async () => {
  const { cipher } = await exchange()
  jest.spyOn(crypto, 'getRandomValues').mockImplementation(() => {
    throw new Error('No source')
  })
  expect(PaymentAESEncryption.generateRandomKey).toThrow('No source')
  expect(() => cipher.encrypt('11'.repeat(32))).toThrow('Error occured during encryption')
})

import { generalDecrypt } from 'jose'
import { decryptData, encryptForMultipleRecipients } from '../../src/encryption/jwe'
import { generateKeysAsPKCS8PEM, importKeyPair } from '../../src/encryption/keyPairs'
import { percentile, type Benchmark } from '../lib/slowBrowser'

const TEXTS = 50
const ROUNDS = 21

async function newKeyPair() {
  const { publicKeyAsPEM, privateKeyAsPEM } = await generateKeysAsPKCS8PEM()
  return importKeyPair(publicKeyAsPEM, privateKeyAsPEM)
}

// Both sides run in Node, on its WebCrypto.
const decrypt: Benchmark = async () => {
  const [user, group] = await Promise.all([newKeyPair(), newKeyPair()])
  const envelopes = await Promise.all(
    Array.from({ length: TEXTS }, async (_, index) => {
      const envelope = await encryptForMultipleRecipients(`Message ${index} to the doctor. `.repeat(10), [
        { principalType: 'user', publicKey: user.publicKey },
        { principalType: 'group', publicKey: group.publicKey },
      ])
      return JSON.stringify(envelope)
    }),
  )

  async function time(open: (envelope: string) => Promise<unknown>) {
    const start = performance.now()
    await Promise.all(envelopes.map(open))
    return performance.now() - start
  }

  const ours: number[] = []
  const plain: number[] = []
  // In turns, so that other work on the machine slows both alike.
  while (ours.length < ROUNDS) {
    ours.push(await time((envelope) => decryptData(envelope, user.privateKey)))
    plain.push(await time((envelope) => generalDecrypt(JSON.parse(envelope), user.privateKey)))
  }

  const [oursMs, plainMs] = [percentile(ours, 50), percentile(plain, 50)]
  return [
    { name: `Opening ${TEXTS} texts: Kivo, median`, value: oursMs, unit: 'ms' },
    { name: `Opening ${TEXTS} texts: plain jose, median`, value: plainMs, unit: 'ms' },
    { name: `Opening ${TEXTS} texts: Kivo to plain jose`, value: oursMs / plainMs, unit: 'times', goal: 1.2 },
  ]
}
export default decrypt

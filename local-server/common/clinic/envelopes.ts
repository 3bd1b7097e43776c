import { exportSPKI, generateKeyPair } from 'jose'
import { z } from 'zod'
import { decodeText } from '../../../src/encryption/bytes'
import { KEY_WRAPPING_ALG } from '../../../src/encryption/constants'
import { decryptData, encryptForMultipleRecipients } from '../../../src/encryption/jwe'
import { importPublicKey } from '../../../src/encryption/keyPairs'
import { refuse } from '../../http'
import type { World } from '../../world'
import { doctorGroup, memberKeys } from '../encryption'
import type { Patient } from './patients'

async function makeAssistantKeys() {
  const keys = await generateKeyPair(KEY_WRAPPING_ALG, { extractable: true })
  return { ...keys, pem: await exportSPKI(keys.publicKey) }
}

let assistant: ReturnType<typeof makeAssistantKeys> | undefined

/** Like the doctors' key pair, it is shared by all worlds. */
export const assistantKeys = () => (assistant ??= makeAssistantKeys())

const addressed = z.object({ recipients: z.array(z.object({ header: z.object({ kid: z.string() }) })) })

/** Refuses what isn't an envelope for exactly these readers, or what the key doesn't open. */
async function open(envelope: string, readers: string[], keys: Promise<{ privateKey: CryptoKey }>) {
  try {
    const { recipients } = addressed.parse(JSON.parse(envelope))
    z.literal(readers.join()).parse(recipients.map(({ header }) => header.kid.split(':')[0]).join())
    return await decryptData(envelope, (await keys).privateKey)
  } catch {
    return refuse(400, 400, `NOT_ENCRYPTED_FOR_${readers.join('_AND_').toUpperCase()}`)
  }
}

export const openFile = (envelope: string) => open(envelope, ['user', 'group'], doctorGroup())
export const openMessage = async (envelope: string) => decodeText(await openFile(envelope))
export const openNote = async (envelope: string) => decodeText(await open(envelope, ['group'], doctorGroup()))
export const openAsAssistant = async (envelope: string) =>
  decodeText(await open(envelope, ['service'], assistantKeys()))

const KEY_WAIT_MS = 10_000

export const registeredKey = (world: World, { accountId }: Patient) =>
  world.state(memberKeys).get(accountId)?.user_public_key

/** An app makes the member's keys a moment after the first sign-in, so a writer who comes early waits. */
async function keyOf(world: World, patient: Patient) {
  for (let waited = 0; waited < KEY_WAIT_MS; waited += 50) {
    const pem = registeredKey(world, patient)
    if (pem) return importPublicKey(pem)
    await new Promise((resolve) => setTimeout(resolve, 50))
  }
  return refuse(409, 409, 'The member has no key yet: sign in to the app first.')
}

/** An envelope for the member and the doctors, as JSON text. */
export const seal = async (world: World, patient: Patient, content: string | Uint8Array) =>
  JSON.stringify(
    await encryptForMultipleRecipients(content, [
      { principalType: 'user', publicKey: await keyOf(world, patient) },
      { principalType: 'group', publicKey: (await doctorGroup()).publicKey },
    ]),
  )

import { Logger } from '@/foundation/logger'
import { KEYS_RETRY_INTERVAL, LONGEST_KEYS_RETRY_INTERVAL } from '../constants'
import type { Keyring, KeyringState } from '../keyring'
import type { PasswordHashes } from '../passwordHashes'
import { isComplete, sanitised, type KeysRecord } from './keysRecord'
import { assertSameMember, OvertakenError, type KeyWork } from './keyWork'
import { awaitingRecovery, generateKeys, replaceDeviceKey } from './makeKeys'
import { openKeys } from './openKeys'

/**
 * Opens the member's keys, makes them or asks for their recovery, whichever the server's record calls for.
 * All who ask meanwhile wait for the same work. Never rejects: without keys it gives nothing.
 */
export async function loadMemberKeys(work: KeyWork) {
  const { keyring } = work
  const { memberKeys } = keyring.get()
  if ((!memberKeys || hasNewPassword(work)) && isDue(work))
    keyring.update({ lock: run(work), decryptionFailed: undefined })
  if (!memberKeys) await keyring.get().lock
  return keyring.get().memberKeys
}

/**
 * The member has signed in again with another password, as after a reset. Until the keys are wrapped under it, their next
 * phone would take them for lost, and the messages with them.
 */
function hasNewPassword({ keyring, hashes }: KeyWork) {
  const { soughtWith } = keyring.get()
  const { current } = hashes.get()
  return soughtWith !== undefined && current !== undefined && soughtWith !== current
}

function isDue({ keyring, hashes }: KeyWork) {
  const { isCleared, lock, decryptionFailed } = keyring.get()
  const isHopeless = decryptionFailed && decryptionFailed.passwordHash === hashes.get().current
  return !isCleared && !lock && !isHopeless
}

/** The next try of each keyring that nobody has to ask for, until the server answers. */
const retries = new WeakMap<Keyring, { pause: number; isWaiting: boolean }>()

function retryLater(work: KeyWork) {
  const last = retries.get(work.keyring)
  if (last?.isWaiting) return
  const pause = last ? Math.min(last.pause * 2, LONGEST_KEYS_RETRY_INTERVAL) : KEYS_RETRY_INTERVAL
  const retry = { pause, isWaiting: true }
  retries.set(work.keyring, retry)
  setTimeout(() => {
    retry.isWaiting = false
    void loadMemberKeys(work)
  }, pause)
}

async function run(work: KeyWork): Promise<void> {
  const facts = await readFacts(work).catch((error) => {
    if (!(error instanceof OvertakenError)) Logger.warn('Could not read the encryption keys', { error })
  })
  // Nothing was decided, so whoever asks next may try again. An open conversation doesn't ask: it waits for the keys.
  if (!facts) {
    retryLater(work)
    return work.keyring.update({ lock: undefined })
  }
  retries.delete(work.keyring)

  try {
    const outcome = await act(work, facts.record, facts.hashes)
    work.keyring.update({ ...outcome, soughtWith: facts.hashes.current, lock: undefined })
  } catch (error) {
    if (error instanceof OvertakenError) return run(work)
    Logger.error('Could not set up the encryption keys', { error })
    // The next attempt reads the server's record first, so it never replaces keys that arrived after all.
    work.keyring.update({ lock: undefined })
  }
}

async function readFacts(work: KeyWork) {
  const hashes = await work.hashes.load()
  assertSameMember(work)
  const record = await work.server.getKeys()
  assertSameMember(work)
  // Any other answer, such as the page of a public network, would look like a member without keys.
  if (!record.id) throw new Error('The answer is not a keys record')
  work.keyring.update({ memberPublicKey: record.userPublicKey })
  return { hashes, record }
}

async function act(work: KeyWork, record: KeysRecord, hashes: PasswordHashes): Promise<KeyringState> {
  const { current } = hashes
  if (!record.userPublicKey && !record.devicePublicKey) return generateKeys(work, record, current)
  if (!record.devicePublicKey) return replaceDeviceKey(work, record, current)
  if (record.userSecretRecoveryRequested) return awaitingRecovery(current)
  if (current && isComplete(record)) return openKeys(work, record, { ...hashes, current })

  const reason = current ? 'for unknown reason' : 'without a password hash'
  Logger.info(`Can't handle encryption keys data ${reason}, ${sanitised(record)}`)
  return { decryptionFailed: { passwordHash: current } }
}

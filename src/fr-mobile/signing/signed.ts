import { useEffect } from 'react'
import { parseDate } from '@/foundation/dates'
import { unconfirmed, useUnconfirmed } from '@/foundation/unconfirmed'

const SIGNED = 'signed'
const UNSIGNED_ACCOUNT = 'unsignedAccount'
const SIGNED_ACCOUNT = 'signedAccount'
/** Enough to tell a member's accounts apart. The whole number must not stand in the storage's list of keys. */
const endOf = (iban: string) => iban.slice(-6)

/** A signature that the server doesn't know by then is lost, and the member can sign again. */
const DAYS_TO_BE_KNOWN = 1
/** Nobody but the member can end what is noted of an account. */
const DAYS_OF_ACCOUNT = 3650

/** An account that had its mandate before the member changed it. Nobody knows since when. */
const SIGNED_BEFORE = 'before'

const noteAccount = (what: string, iban: string, fact = '') =>
  unconfirmed.note(what, endOf(iban), fact, DAYS_OF_ACCOUNT)
const isNoted = (what: string, iban: string) => unconfirmed.read(what, endOf(iban)) !== undefined

/** What a signature settles. The signing page notes it as soon as the member has signed. */
export interface Signed {
  /** What begins with the signature, such as "unpaidLeave-957". `useHasSigned` asks by the same name. */
  purpose?: string
  /** How many days the server may take to tell of it. */
  daysToBeKnown?: number
  /** The account that may be debited from then on. */
  iban?: string
}

export function noteSignature({ purpose, daysToBeKnown = DAYS_TO_BE_KNOWN, iban }: Signed) {
  if (purpose) unconfirmed.note(SIGNED, purpose, '', daysToBeKnown)
  if (!iban) return
  unconfirmed.settle(UNSIGNED_ACCOUNT, endOf(iban))
  noteAccount(SIGNED_ACCOUNT, iban)
}

/** For the moment of a press. What draws takes `useHasSigned`. */
export const hasJustSigned = (purpose: string) => unconfirmed.read(SIGNED, purpose) !== undefined

/**
 * Whether the member has signed for this. The server learns it some time after the member, so pass what it says:
 * until it agrees, the app remembers the signature, also after a restart. Offer no second one meanwhile.
 */
export function useHasSigned(purpose: string, isConfirmed = false) {
  const isRemembered = useUnconfirmed(SIGNED, purpose) !== undefined
  useEffect(() => {
    if (isConfirmed && isRemembered) unconfirmed.settle(SIGNED, purpose)
  }, [isConfirmed, isRemembered, purpose])
  return isConfirmed || isRemembered
}

/** Whether the member has signed on this phone for the account, since that day. */
export function hasSignedSince(account: { iban: string } | null | undefined, day: string) {
  const end = endOf(account?.iban ?? '')
  if (unconfirmed.read(SIGNED_ACCOUNT, end) === SIGNED_BEFORE) return false
  return (unconfirmed.since(SIGNED_ACCOUNT, end) ?? 0) >= parseDate(day).getTime()
}

/**
 * Noted before the new account is sent: if the answer is lost, the server may have it all the same. An account keeps its
 * mandate. Any that we don't know to have one is signed for again, for without a mandate nothing could be debited.
 */
export function noteAccountChange(iban: string, former?: string) {
  if (former && !isNoted(UNSIGNED_ACCOUNT, former) && !isNoted(SIGNED_ACCOUNT, former))
    noteAccount(SIGNED_ACCOUNT, former, SIGNED_BEFORE)
  if (!isNoted(SIGNED_ACCOUNT, iban)) noteAccount(UNSIGNED_ACCOUNT, iban)
}

/**
 * An account is on file before its mandate is signed, and the server doesn't tell.
 * Gives the account back while that signature is missing.
 */
export function useUnsignedAccount<Account extends { iban: string }>(account: Account | null | undefined) {
  const isUnsigned = useUnconfirmed(UNSIGNED_ACCOUNT, endOf(account?.iban ?? '')) !== undefined
  return account && isUnsigned ? account : null
}

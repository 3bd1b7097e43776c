import { answer } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'

export interface BillingAccount {
  id: number
  owner: number
  iban: string
}

interface BankCard {
  id: string
  obfuscatedCardNumber: string
}

/** The card service tells the insurer of a saved card a little later. */
const READS_UNTIL_CARD_SHOWS = 3

/** The accounts and bank cards that members pay with: `const bank = world.state(frBank)`. */
export function frBank() {
  const accounts: BillingAccount[] = []
  const debited = new Map<number, BillingAccount>()
  /** Those whose mandate is signed. */
  const signed = new Set<BillingAccount>()
  const cards = new Map([[171, { id: 'pc-1', obfuscatedCardNumber: '**** **** **** 4242' }]])
  const comingCards = new Map<number, { card: BankCard; readsLeft: number }>()
  let lastCardId = 1

  /** A member's first account is debited at once, a further one when forced or once its mandate is signed. */
  function addAccount(owner: number, iban: string, forceCurrent = false) {
    const known = accounts.find((account) => account.owner === owner && account.iban === iban)
    const account = known ?? { id: 8100 + accounts.length, owner, iban }
    if (!known) accounts.push(account)
    if (forceCurrent || !debited.has(owner)) debited.set(owner, account)
    return account
  }
  signed.add(addAccount(101, 'FR7630006000011234567890189'))
  signed.add(addAccount(160, 'FR7630006000011234567890189'))
  signed.add(addAccount(171, 'FR7630004000031234567890143'))

  /** Nothing may be taken from the member's account without it. */
  function hasMandate(owner: number) {
    const account = debited.get(owner)
    return account !== undefined && signed.has(account)
  }

  function saveCard(owner: number, readsLeft = READS_UNTIL_CARD_SHOWS) {
    const card = { id: `pc-${++lastCardId}`, obfuscatedCardNumber: `**** **** **** ${4442 + lastCardId}` }
    comingCards.set(owner, { card, readsLeft })
  }

  function readCard(owner: number) {
    const coming = comingCards.get(owner)
    if (coming && --coming.readsLeft === 0) cards.set(owner, coming.card)
    return cards.get(owner)
  }

  return { accounts, debited, signed, hasMandate, addAccount, saveCard, readCard }
}

export const frPaymentMethods: Area = (world) => {
  const members = world.state(frMembers)
  const bank = world.state(frBank)

  function billingIbanOf(userId: number) {
    const account = bank.debited.get(userId)
    return account ? { id: account.id, iban: account.iban } : null
  }

  world.api
    .get('/users/:userId/user_current_billing_iban', (c) => answer(billingIbanOf(members.self(c).user.id)))
    .get('/users/:userId/payment_method', (c) =>
      answer({ currentBillingIban: billingIbanOf(members.self(c).user.id) }),
    )
    .get('/users/:userId/current_payment_card', (c) => answer(bank.readCard(members.self(c).user.id)))
}

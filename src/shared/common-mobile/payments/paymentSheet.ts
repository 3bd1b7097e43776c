import { colors, sizes } from '@/design-system'
import { delay } from '@/foundation/delay'
import { Logger } from '@/foundation/logger'
import { onSignOut, unlessSignedOut } from '@/foundation/signOut'
import { lockGate } from '@/platform/lockGate'
import { payments, type PaymentAccount, type PaymentResult, type SheetSettings } from '@/platform/payments'
import { skipNextAppLockOnAndroid } from '../app-lock/skipNextAppLock'

interface Customer {
  customerId: string
  customerEphemeralKeySecret: string
}

export interface PaymentSheetIntent extends Customer {
  id?: string
  paymentIntentClientSecret: string
}

export interface SetupSheetIntent extends Customer {
  setupIntentClientSecret: string
}

export interface PaymentOptions {
  account: PaymentAccount
  /** The whole link by which the bank's page returns. Its row must hand it to `payments.handleURLCallback`. */
  returnURL: string
  /** The sheet is about to show: from now on the member can pay. */
  onPresent?(): void
  /** The payment's end isn't known yet, and the card service is being asked. */
  onCheck?(): void
}

/**
 * A failure is logged here, and the caller tells the member. "unknown": the money may have left. "atBank": none was begun,
 * since the bank could take an earlier one beside it, which can't go on here.
 */
export type SheetOutcome = 'completed' | 'closed' | 'failed' | 'unknown' | 'atBank'

const shapes = sizes.borderRadius.size16

const LOOK = {
  merchantDisplayName: 'Kivo',
  style: 'alwaysLight',
  defaultBillingDetails: { address: { country: 'FR' } },
  appearance: {
    colors: {
      primary: colors.action,
      background: colors.white,
      componentBackground: colors.white,
      componentBorder: colors.grey200,
      componentDivider: colors.grey200,
      primaryText: colors.grey900,
      secondaryText: colors.grey500,
      componentText: colors.grey400,
      placeholderText: colors.grey400,
      icon: colors.grey400,
      error: colors.negative,
    },
    shapes,
    primaryButton: { shapes },
  },
} satisfies Partial<SheetSettings>

const SIGNED_OUT: PaymentResult = { error: { code: 'Canceled', message: 'Signed out' } }

/** For each page of the kit's. It would lie above the lock, with the saved cards or the sum, and a sign-out closes it. */
export async function showPage(show: () => Promise<PaymentResult>, onPresent?: () => void) {
  const isUnlocked = lockGate.opened().then(() => true)
  if (!(await unlessSignedOut(isUnlocked, false))) return SIGNED_OUT
  onPresent?.()
  const stopSkipping = skipNextAppLockOnAndroid()
  const result = await unlessSignedOut(show(), SIGNED_OUT)
  stopSkipping()
  return result
}

const INTERVAL = 3000
const TRIES = 20

/**
 * An answer can be lost, so the kit's "failed" or "canceled" proves nothing: the card service knows what became of
 * the payment. It is asked for a minute.
 */
export async function learnOutcome(
  kitOutcome: 'closed' | 'failed',
  account: PaymentAccount,
  clientSecret: string,
  onCheck?: () => void,
): Promise<SheetOutcome> {
  let outcome: SheetOutcome = kitOutcome
  let isSignedOut = false
  const stopListening = onSignOut(() => (isSignedOut = true))
  try {
    for (let tries = 0; tries < TRIES && !isSignedOut; tries++) {
      const state = await payments.readState(account, clientSecret)
      if (state === 'paid') return 'completed'
      if (state === 'open' || state === 'atBank') return outcome
      // A bank that takes its time, and then takes no money, has refused.
      if (state === 'processing') outcome = 'failed'
      onCheck?.()
      await delay(INTERVAL)
    }
    return 'unknown'
  } finally {
    stopListening()
  }
}

/** The kit holds one sheet, so a second would change what the first pays. */
let isSheetOpen = false

async function present(
  intent: PaymentSheetIntent | SetupSheetIntent,
  { account, returnURL, onPresent }: PaymentOptions,
): Promise<'completed' | 'closed' | 'failed' | 'notOpened'> {
  const { customerId } = intent
  const applePay = account.merchantIdentifier ? { merchantCountryCode: 'FR' } : undefined
  const prepared = await payments.initPaymentSheet(account, { ...LOOK, ...intent, applePay, returnURL })
  if (prepared.error) {
    Logger.error('Failed to init payment sheet', { error: prepared.error, customerId })
    return 'notOpened'
  }

  const { error } = await showPage(payments.presentPaymentSheet, onPresent)
  if (!error) return 'completed'
  if (error.code === 'Canceled') return 'closed'
  Logger.error('Error making a Stripe payment via their payment sheet', {
    errorMessage: error.message,
    code: error.code,
    customerId,
  })
  return 'failed'
}

async function openSheet(
  intent: PaymentSheetIntent | SetupSheetIntent,
  secret: string,
  options: PaymentOptions,
): Promise<SheetOutcome> {
  if (isSheetOpen) return 'closed'
  isSheetOpen = true
  const outcome = await present(intent, options).finally(() => (isSheetOpen = false))
  if (outcome === 'notOpened') return 'failed'
  return outcome === 'completed' ? outcome : learnOutcome(outcome, options.account, secret, options.onCheck)
}

/** Lets the member pay by card. Resolves when the sheet has closed. */
export const openStripePaymentSheet = (
  { customerId, customerEphemeralKeySecret, paymentIntentClientSecret }: PaymentSheetIntent,
  options: PaymentOptions,
) =>
  openSheet(
    { customerId, customerEphemeralKeySecret, paymentIntentClientSecret },
    paymentIntentClientSecret,
    options,
  )

/** Lets the member save a card. Resolves when the sheet has closed. */
export const openStripeSetupPaymentSheet = (
  { customerId, customerEphemeralKeySecret, setupIntentClientSecret }: SetupSheetIntent,
  options: PaymentOptions,
) =>
  openSheet(
    { customerId, customerEphemeralKeySecret, setupIntentClientSecret },
    setupIntentClientSecret,
    options,
  )

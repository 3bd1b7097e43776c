import { colors, sizes } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { onSignOut } from '@/foundation/signOut'
import { lockGate } from '@/platform/lockGate'
import { payments, type PaymentAccount, type SheetSettings } from '@/platform/payments'
import { skipNextAppLockOnAndroid } from '../app-lock/skipNextAppLock'

interface Customer {
  customerId: string
  customerEphemeralKeySecret: string
}

export interface PaymentSheetIntent extends Customer {
  paymentIntentClientSecret: string
}

export interface SetupSheetIntent extends Customer {
  setupIntentClientSecret: string
}

interface Options {
  account: PaymentAccount
  /** The whole link by which the bank's page returns. Its row must hand it to `payments.handleURLCallback`. */
  returnURL: string
  /** The sheet is about to show: a button can stop its progress. */
  onPresent?(): void
}

/** A failure is logged here, and the caller tells the member. */
export type SheetOutcome = 'completed' | 'closed' | 'failed'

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

/** The kit's sheet would lie above the lock, with the saved cards. False when the member is signed out instead. */
const waitUntilUnlocked = () =>
  new Promise<boolean>((resolve) => {
    const stopListening = onSignOut(() => resolve(false))
    lockGate.whenOpen(() => {
      stopListening()
      resolve(true)
    })
  })

async function openSheet(
  intent: PaymentSheetIntent | SetupSheetIntent,
  { account, returnURL, onPresent }: Options,
): Promise<SheetOutcome> {
  const { customerId } = intent
  const applePay = account.merchantIdentifier ? { merchantCountryCode: 'FR' } : undefined
  const prepared = await payments.initPaymentSheet(account, { ...LOOK, ...intent, applePay, returnURL })
  if (prepared.error) {
    Logger.error('Failed to init payment sheet', { error: prepared.error, customerId })
    return 'failed'
  }

  if (!(await waitUntilUnlocked())) return 'closed'
  onPresent?.()
  const stopSkipping = skipNextAppLockOnAndroid()
  const { error } = await payments.presentPaymentSheet()
  stopSkipping()
  if (!error) return 'completed'
  if (error.code === 'Canceled') return 'closed'
  Logger.error('Error making a Stripe payment via their payment sheet', {
    errorMessage: error.message,
    code: error.code,
    customerId,
  })
  return 'failed'
}

/** Lets the member pay by card. Resolves when the sheet has closed. */
export const openStripePaymentSheet = (
  { customerId, customerEphemeralKeySecret, paymentIntentClientSecret }: PaymentSheetIntent,
  options: Options,
) => openSheet({ customerId, customerEphemeralKeySecret, paymentIntentClientSecret }, options)

/** Lets the member save a card. Resolves when the sheet has closed. */
export const openStripeSetupPaymentSheet = (
  { customerId, customerEphemeralKeySecret, setupIntentClientSecret }: SetupSheetIntent,
  options: Options,
) => openSheet({ customerId, customerEphemeralKeySecret, setupIntentClientSecret }, options)

import type { PaymentSheet } from '@stripe/stripe-react-native'

/** Who is paid, and how the bank's page finds its way back into the app. */
export interface PaymentAccount {
  publishableKey: string
  /** For Apple Pay. */
  merchantIdentifier?: string
  /** With or without its "://". */
  urlScheme: string
}

export interface PaymentResult {
  /** Its `code` is "Canceled" when the member closed the sheet or the bank's page. */
  error?: { code: string; message: string }
}

/**
 * What became of a payment, or of a card that was being saved. "atBank": the member can still approve it there.
 * "open": nothing is taken unless they try again.
 */
export type PaymentState = 'paid' | 'atBank' | 'processing' | 'open'

export type SheetSettings = PaymentSheet.SetupParams

/** The kit knows one account at a time, so each payment names its own. A failure is a result, never thrown. */
export interface Payments {
  initPaymentSheet(account: PaymentAccount, settings: SheetSettings): Promise<PaymentResult>
  /** Resolves when the sheet has closed. */
  presentPaymentSheet(): Promise<PaymentResult>
  /** Leads to the bank's page, which returns by the link "/safepay" whatever the member decides there. */
  confirmBancontact(
    account: PaymentAccount,
    clientSecret: string,
    billingDetails: { name: string; email?: string },
  ): Promise<PaymentResult>
  /** Undefined when the card service doesn't answer. */
  readState(account: PaymentAccount, clientSecret: string): Promise<PaymentState | undefined>
  /**
   * Hands a return link to the payment that waits for it, which then resolves. False when none waits, as after a
   * restart, and always on Android, where the kit comes back by itself.
   */
  handleURLCallback(url: string): Promise<boolean>
}

type Kit = typeof import('@stripe/stripe-react-native')

/** Loaded by the first payment. */
let kit: Kit | undefined
let accountInKit: string | undefined

async function setUp({ urlScheme, ...account }: PaymentAccount) {
  kit = await import('@stripe/stripe-react-native')
  const wanted = JSON.stringify({ urlScheme, ...account })
  if (accountInKit === wanted) return kit
  accountInKit = undefined
  // The kit adds "://safepay" to the scheme.
  await kit.initStripe({
    ...account,
    urlScheme: urlScheme.replace('://', ''),
    setReturnUrlSchemeOnAndroid: true,
  })
  accountInKit = wanted
  return kit
}

/** Whose turn it is, and what goes on for them. */
let turn = { account: '', steps: new Set<Promise<unknown>>() }

/**
 * Asked with another account's key, the card service knows nothing of a payment, which then looks as if it was never
 * made. So whatever needs another account waits, also until an open sheet has closed.
 */
async function inTurn<Answer>(account: PaymentAccount, step: (kit: Kit) => Promise<Answer>) {
  const wanted = JSON.stringify(account)
  while (turn.account !== wanted && turn.steps.size) await Promise.allSettled(turn.steps)
  if (turn.account !== wanted) turn = { account: wanted, steps: new Set() }
  const { steps } = turn
  const taken = setUp(account).then(step)
  steps.add(taken)
  return taken.finally(() => steps.delete(taken))
}

/** For a sign-out, which closes the kit's pages: it then never answers, and nobody may wait for that. */
export const endPaymentTurn = () => void (turn = { account: '', steps: new Set() })

/** The kit's own answer may hold the intent with its secret. */
const resultOf = (step: Promise<PaymentResult>): Promise<PaymentResult> =>
  step.then(
    ({ error }) => (error ? { error: { code: error.code, message: error.message } } : {}),
    (error: Error) => ({ error: { code: 'Failed', message: error.message } }),
  )

// A payment that waits to be captured is the insurer's already.
const STATES: Partial<Record<string, PaymentState>> = {
  Succeeded: 'paid',
  RequiresCapture: 'paid',
  RequiresAction: 'atBank',
  Processing: 'processing',
  RequiresPaymentMethod: 'open',
  RequiresConfirmation: 'open',
  Canceled: 'open',
}

async function readState({ retrievePaymentIntent, retrieveSetupIntent }: Kit, clientSecret: string) {
  const answer = clientSecret.startsWith('seti_')
    ? await retrieveSetupIntent(clientSecret).then(({ setupIntent, error }) => ({
        intent: setupIntent,
        error,
      }))
    : await retrievePaymentIntent(clientSecret).then(({ paymentIntent, error }) => ({
        intent: paymentIntent,
        error,
      }))
  // An intent that the service no longer has can take nothing. Any other error says nothing of the money.
  if (answer.error?.stripeErrorCode === 'resource_missing') return 'open'
  return STATES[answer.intent?.status ?? '']
}

/** Whom the sheet will pay. Another account may have its turn before it opens, as while the app is locked. */
let payee: PaymentAccount | undefined

export const payments: Payments = {
  initPaymentSheet(account, settings) {
    payee = account
    return resultOf(inTurn(account, ({ initPaymentSheet }) => initPaymentSheet(settings)))
  },
  presentPaymentSheet: () =>
    resultOf(
      payee
        ? inTurn(payee, ({ presentPaymentSheet }) => presentPaymentSheet())
        : Promise.reject(new Error('No payment sheet was prepared')),
    ),
  confirmBancontact: (account, clientSecret, billingDetails) =>
    resultOf(
      inTurn(account, ({ confirmPayment }) =>
        confirmPayment(clientSecret, {
          paymentMethodType: 'Bancontact',
          paymentMethodData: { billingDetails },
        }),
      ),
    ),
  readState: (account, clientSecret) =>
    inTurn(account, (kit) => readState(kit, clientSecret)).catch(() => undefined),
  handleURLCallback: async (url) => (await kit?.handleURLCallback(url)) ?? false,
}

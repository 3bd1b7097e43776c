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
    billingDetails: { name: string; email: string },
  ): Promise<PaymentResult>
  /**
   * Hands a return link to the payment that waits for it, which then resolves. False when none waits, as after a
   * restart, and always on Android, where the kit comes back by itself.
   */
  handleURLCallback(url: string): Promise<boolean>
}

type Kit = typeof import('@stripe/stripe-react-native')

/** Loaded by the first payment. */
let kit: Kit | undefined

async function setUp({ urlScheme, ...account }: PaymentAccount) {
  kit = await import('@stripe/stripe-react-native')
  // The kit adds "://safepay" to the scheme.
  await kit.initStripe({
    ...account,
    urlScheme: urlScheme.replace('://', ''),
    setReturnUrlSchemeOnAndroid: true,
  })
  return kit
}

/** The kit's own answer may hold the intent with its secret. */
const resultOf = (step: Promise<PaymentResult>): Promise<PaymentResult> =>
  step.then(
    ({ error }) => (error ? { error: { code: error.code, message: error.message } } : {}),
    (error: Error) => ({ error: { code: 'Failed', message: error.message } }),
  )

export const payments: Payments = {
  initPaymentSheet: (account, settings) =>
    resultOf(setUp(account).then(({ initPaymentSheet }) => initPaymentSheet(settings))),
  presentPaymentSheet: () =>
    resultOf(kit?.presentPaymentSheet() ?? Promise.reject(new Error('No payment sheet was prepared'))),
  confirmBancontact: (account, clientSecret, billingDetails) =>
    resultOf(
      setUp(account).then(({ confirmPayment }) =>
        confirmPayment(clientSecret, {
          paymentMethodType: 'Bancontact',
          paymentMethodData: { billingDetails },
        }),
      ),
    ),
  handleURLCallback: async (url) => (await kit?.handleURLCallback(url)) ?? false,
}

import { askForCard, openBankPage } from './paymentDialogs.web'
import type { PaymentResult, Payments, PaymentState } from './payments'
import { localOrigin } from './settings'

// No card is ever typed into a page: dialogs stand in for the kit, and the local server for the card service.

interface Access {
  key: string
  secret: string
}

interface Intent {
  id: string
  /** In cents. An intent that only saves a card has none. */
  amount?: number
  currency: string
  status: 'open' | 'at_bank' | 'processing' | 'refused' | 'paid' | 'refunded'
  bankPage?: string
}

let prepared: { access: Access; intent: Intent; merchant: string; returnURL?: string } | undefined
let atBank: { intentId: string; close(): void } | undefined

const STATES: Record<Intent['status'], PaymentState> = {
  open: 'open',
  at_bank: 'atBank',
  processing: 'processing',
  refused: 'open',
  paid: 'paid',
  refunded: 'paid',
}

const failed = (message: string): PaymentResult => ({ error: { code: 'Failed', message } })
const canceled: PaymentResult = { error: { code: 'Canceled', message: 'The payment has been canceled' } }
const orFailed = (step: Promise<PaymentResult>) => step.catch((error: Error) => failed(error.message))

async function ask(action: 'read' | 'confirm', body: object): Promise<Intent> {
  const response = await fetch(`${localOrigin}/outside/cards/${action}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  })
  if (!response.ok) throw new Error(`The card service answered ${response.status}`)
  return response.json()
}

/** However the page is left, only the card service knows what was decided on it. */
async function visitBank({ id, bankPage }: Intent, access: Access) {
  const { close, closed } = openBankPage(`${localOrigin}${bankPage}`)
  atBank = { intentId: id, close }
  await closed
  atBank = undefined
  return ask('read', access)
}

async function confirm(access: Access, method: string, returnURL?: string): Promise<PaymentResult> {
  const intent = await ask('confirm', { ...access, method, returnURL })
  const { status } = intent.bankPage ? await visitBank(intent, access) : intent
  if (status === 'paid') return {}
  if (status === 'processing') return failed('The bank has not decided yet')
  return status === 'at_bank' ? canceled : failed('The payment was refused')
}

async function present() {
  if (!prepared) return failed('No payment sheet was prepared')
  const { access, intent, merchant, returnURL } = prepared
  prepared = undefined
  const card = await askForCard(merchant, intent)
  return card ? confirm(access, card, returnURL) : canceled
}

export const payments: Payments = {
  initPaymentSheet({ publishableKey }, settings) {
    const secret = settings.paymentIntentClientSecret ?? settings.setupIntentClientSecret ?? ''
    const access = { key: publishableKey, secret }
    return orFailed(
      ask('read', access).then((intent) => {
        prepared = { access, intent, merchant: settings.merchantDisplayName, returnURL: settings.returnURL }
        return {}
      }),
    )
  },
  presentPaymentSheet: () => orFailed(present()),
  confirmBancontact: ({ publishableKey, urlScheme }, secret) =>
    orFailed(
      confirm({ key: publishableKey, secret }, 'bancontact', `${urlScheme.replace('://', '')}://safepay`),
    ),
  readState: ({ publishableKey }, secret) =>
    ask('read', { key: publishableKey, secret }).then(
      ({ status }) => STATES[status],
      () => undefined,
    ),
  async handleURLCallback(url) {
    const query = new URLSearchParams(url.split('?')[1])
    if (!atBank || (query.get('payment_intent') ?? query.get('setup_intent')) !== atBank.intentId)
      return false
    atBank.close()
    return true
  },
}

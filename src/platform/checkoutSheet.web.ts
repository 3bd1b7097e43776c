import { openDialog } from './alerts.web'
import type { CheckoutSheet } from './checkoutSheet'
import { lockGate } from './lockGate'
import { inPageLanguage, systemWords } from './page.web'
import { localOrigin } from './settings'

const english = {
  title: 'Payment',
  note: 'This is a trial: no money is taken.',
  pay: 'Pay',
  fail: 'Let the payment fail',
  paid: 'Thank you, your order is paid.',
}
/** Only France has a shop. */
const WORDS = {
  en: english,
  nl: english,
  es: english,
  fr: {
    title: 'Paiement',
    note: 'Ceci est un essai : rien n’est débité.',
    pay: 'Payer',
    fail: 'Faire échouer le paiement',
    paid: 'Merci, votre commande est payée.',
  },
}

/** The storefront tells a cart by its address, as it does in a browser. */
async function pay(checkoutUrl: string): Promise<string> {
  const response = await fetch(`${localOrigin}/outside/storefront/pay`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ cartId: new URL(checkoutUrl).searchParams.get('cart') }),
  })
  if (!response.ok) throw new Error(`The storefront answered ${response.status}`)
  return ((await response.json()) as { orderId: string }).orderId
}

/** Dialogs stand in for the storefront's page, which a browser would leave the app for. */
export const checkoutSheet: CheckoutSheet = {
  present: (checkoutUrl, onPaid) =>
    new Promise((resolve) => {
      const words = inPageLanguage(WORDS)
      const end = () => resolve({})
      const close = { text: systemWords().close, style: 'cancel' as const, onPress: end }

      async function payNow() {
        try {
          onPaid(await pay(checkoutUrl))
          openDialog('sheet', { title: words.paid, buttons: [close], cancelable: true, onDismiss: end })
        } catch (error) {
          resolve({ error: (error as Error).message })
        }
      }
      lockGate.whenOpen(() =>
        openDialog('sheet', {
          title: words.title,
          message: words.note,
          buttons: [
            { text: words.pay, onPress: () => void payNow() },
            { text: words.fail, onPress: () => resolve({ error: 'The payment was refused' }) },
            close,
          ],
          cancelable: true,
          onDismiss: end,
        }),
      )
    }),
}

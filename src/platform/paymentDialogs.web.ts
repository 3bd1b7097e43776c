import { addDialogStyle, openDialog } from './alerts.web'
import { linkInbox } from './linkInbox'
import { lockGate } from './lockGate'
import { element, inPageLanguage, systemWords } from './page.web'

const WORDS = {
  en: {
    note: 'This is a trial: no money is taken.',
    card: 'Valid card',
    secureCard: 'Card with 3-D Secure',
    declinedCard: 'Declined card',
    bank: 'Your bank',
  },
  fr: {
    note: 'Ceci est un essai : rien n’est débité.',
    card: 'Carte valide',
    secureCard: 'Carte avec 3-D Secure',
    declinedCard: 'Carte refusée',
    bank: 'Votre banque',
  },
  nl: {
    note: 'Dit is een proef: er wordt niets afgeschreven.',
    card: 'Geldige kaart',
    secureCard: 'Kaart met 3-D Secure',
    declinedCard: 'Geweigerde kaart',
    bank: 'Je bank',
  },
  es: {
    note: 'Esto es una prueba: no se cobra nada.',
    card: 'Tarjeta válida',
    secureCard: 'Tarjeta con 3-D Secure',
    declinedCard: 'Tarjeta rechazada',
    bank: 'Tu banco',
  },
}

const CARDS = ['card', 'secureCard', 'declinedCard'] as const

/** The stand-in for the payment sheet. Gives nothing when it is closed. */
export function askForCard(merchant: string, { amount, currency }: { amount?: number; currency: string }) {
  const words = inPageLanguage(WORDS)
  const money = new Intl.NumberFormat(document.documentElement.lang || 'en', { style: 'currency', currency })
  return new Promise<(typeof CARDS)[number] | undefined>((resolve) =>
    openDialog('sheet', {
      title: amount ? `${merchant} · ${money.format(amount / 100)}` : merchant,
      message: words.note,
      buttons: [
        ...CARDS.map((card) => ({ text: words[card], onPress: () => resolve(card) })),
        { text: systemWords().close, style: 'cancel', onPress: () => resolve(undefined) },
      ],
      cancelable: true,
      onDismiss: () => resolve(undefined),
    }),
  )
}

/** Shows the bank's page above the app, as a phone does. Its return link goes the way of all links. */
export function openBankPage(address: string) {
  addDialogStyle()
  const title = inPageLanguage(WORDS).bank
  const close = () => dialog.close()
  const frame = element('iframe', { src: `${address}?inApp`, title })
  frame.setAttribute('style', 'width: 100%; height: min(440px, 65vh); border: 0')
  const button = element('button', { className: 'cancel', onclick: close }, systemWords().close)
  const content = element('div', {}, frame, button)
  const dialog = element('dialog', { className: 'kivo-alert sheet', ariaLabel: title }, content)

  function receive({ source, data }: MessageEvent<unknown>) {
    if (source === frame.contentWindow && typeof data === 'string')
      linkInbox.put({ uri: data, isFromApp: true })
  }
  addEventListener('message', receive)
  const closed = new Promise<void>((resolve) => {
    dialog.onclose = () => {
      removeEventListener('message', receive)
      dialog.remove()
      resolve()
    }
  })
  // A sheet of the app that lies below must not take these keys for its own.
  dialog.onkeydown = dialog.onkeyup = (event) => event.stopPropagation()
  document.body.append(dialog)
  lockGate.whenOpen(() => dialog.showModal())
  return { close, closed }
}

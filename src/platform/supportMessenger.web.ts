/*
 * Draws a support chat in the page and keeps it up to date by asking the local server.
 * `drawMessenger` builds the log, the error line and the form, while `openMessenger` puts them in
 * a modal dialog and ends the checks when that goes away. `openId` ties the parts together: it
 * names the conversation that is open, sent messages go to it, and the timer looks for answers
 * only while it is set. Messages are only ever added to the log, so what is already drawn there
 * tells which ones are new.
 */
import { addStyleOnce, element, inPageLanguage, systemWords } from './page.web'
import { localOrigin } from './settings'

/**
 * The list shows a conversation by its first message, so there must be at least one. Later
 * messages have to follow at the end, because the log counts how many it has drawn.
 */
export interface Conversation {
  id: string
  messages: { author: 'member' | 'support'; text: string }[]
}

export interface Opening {
  /** A new conversation, the list of all, or one by its id. */
  view: 'new' | 'list' | { id: string }
  initialMessage?: string
  sender: Sender
}

/** `hash` is the server's signature of the id. */
export type Sender = { userId: string; hash: string } | { visitorId: string }

/**
 * Rejects for an error status as well as for a lost connection, so callers handle both in one
 * place.
 */
async function ask(path: string, fields: object) {
  const body = JSON.stringify(fields)
  const response = await fetch(`${localOrigin}/outside/intercom/${path}`, { method: 'POST', body })
  if (!response.ok) throw new Error(`The messenger's server answered ${response.status}`)
  return response.json()
}

/**
 * `member` and `support` are looked up by a message's `author`, so these two keys must match its
 * values.
 */
const WORDS = {
  en: {
    title: 'Chat with us',
    intro: 'Ask us your question. We will answer you here.',
    list: 'Your conversations',
    start: 'New conversation',
    field: 'Your message',
    send: 'Send',
    member: 'You',
    support: 'Kivo',
    notSent: 'Your message has not been sent. Please try again.',
    notLoaded: 'Your conversations could not be loaded.',
  },
  es: {
    title: 'Chatea con nosotros',
    intro: 'Haznos tu pregunta. Te respondemos aquí.',
    list: 'Tus conversaciones',
    start: 'Nueva conversación',
    field: 'Tu mensaje',
    send: 'Enviar',
    member: 'Tú',
    support: 'Kivo',
    notSent: 'Tu mensaje no se ha enviado. Inténtalo de nuevo.',
    notLoaded: 'No hemos podido cargar tus conversaciones.',
  },
  fr: {
    title: 'Discuter avec nous',
    intro: 'Posez-nous votre question. Nous vous répondons ici.',
    list: 'Vos conversations',
    start: 'Nouvelle conversation',
    field: 'Votre message',
    send: 'Envoyer',
    member: 'Vous',
    support: 'Kivo',
    notSent: 'Votre message n’est pas parti. Réessayez.',
    notLoaded: 'Vos conversations n’ont pas pu être chargées.',
  },
  nl: {
    title: 'Chat met ons',
    intro: 'Stel ons je vraag. We antwoorden je hier.',
    list: 'Je gesprekken',
    start: 'Nieuw gesprek',
    field: 'Je bericht',
    send: 'Versturen',
    member: 'Jij',
    support: 'Kivo',
    notSent: 'Je bericht is niet verstuurd. Probeer opnieuw.',
    notLoaded: 'We konden je gesprekken niet laden.',
  },
}

/**
 * The rule for `[hidden]` is needed because the form's `display: grid` would otherwise override
 * the attribute. `p:empty` hides the error line while it has no text. The classes `member` and
 * `support` also serve to count the drawn messages, so renaming them here is not enough.
 */
const CSS = `
.kivo-chat { box-sizing: border-box; height: 100%; padding: 8px 16px 16px; display: flex; flex-direction: column;
  gap: 12px; background: #fff; color: #464754; overflow-wrap: anywhere;
  font: 400 1rem/1.5 FilsonProKivo-Regular, sans-serif; }
dialog.kivo-chat { width: min(100%, 480px); max-width: none; height: calc(100% - 48px); max-height: none;
  margin-bottom: 0; border: 0; border-radius: 24px 24px 0 0; }
.kivo-chat::backdrop { background: #2828304d; }
.kivo-chat [hidden], .kivo-chat p:empty { display: none; }
.kivo-chat :is(h2, button, label, b) { font-family: FilsonProKivo-Medium, sans-serif; font-weight: 500; }
.kivo-chat :is(h2, p) { margin: 0; }
.kivo-chat h2 { color: #282830; font-size: 1.25rem; }
.kivo-chat :is(button, textarea) { box-sizing: border-box; min-height: 48px; padding: 11px 16px; border-radius: 16px;
  font-size: inherit; line-height: inherit; }
.kivo-chat button { border: 1px solid #ecf1fc; background: #fff; color: #5c59f3; cursor: pointer; }
.kivo-chat :focus-visible { outline: 2px solid #2f33a8; outline-offset: 2px; }
.kivo-chat .top { display: flex; align-items: center; justify-content: space-between; }
.kivo-chat .top button { border: 0; margin-right: -8px; }
.kivo-chat .log { flex: 1; min-height: 96px; overflow-y: auto; display: grid; align-content: start; gap: 8px;
  outline-offset: -2px; }
.kivo-chat .log button { text-align: left; outline-offset: -2px; }
.kivo-chat :is(.member, .support) { max-width: 80%; padding: 12px 16px; border-radius: 16px; white-space: pre-line; }
.kivo-chat .member { justify-self: end; background: #5c59f3; color: #fff; }
.kivo-chat .support { justify-self: start; background: #ecf1fc; color: #282830; }
.kivo-chat b { display: block; font-size: 0.875rem; }
.kivo-chat [role=alert] { color: #c9202e; }
.kivo-chat :is(form, label) { display: grid; gap: 8px; color: #282830; }
.kivo-chat textarea { border: 1px solid #82879c; resize: none; font-family: FilsonProKivo-Regular, sans-serif; }
.kivo-chat form button { border-color: transparent; background: #5c59f3; color: #fff; }`

const ANSWER_CHECK_MS = 3000

/** `loaded` rejects when there is no messenger to be had. It looks for answers until `stop` is called. */
export function drawMessenger({ view, initialMessage = '', sender }: Opening) {
  addStyleOnce('kivo-chat-style', CSS)
  const words = inPageLanguage(WORDS)
  const load = (): Promise<Conversation[]> => ask('conversations', { sender })
  // Stays undefined for a new conversation and for the list, until one is chosen or a first
  // message is sent.
  let openId = typeof view === 'object' ? view.id : undefined

  const button = (text: string, onclick: () => void) => element('button', { onclick }, text)
  // The tab index lets a keyboard reach the log and scroll it.
  const log = element('div', { className: 'log', role: 'log', ariaLabel: words.title, tabIndex: 0 })
  const problem = element('p', { role: 'alert' })
  const field = element('textarea', { rows: 3, value: initialMessage, autofocus: view !== 'list' })
  const submit = element('button', {}, words.send)
  const form = element('form', { hidden: view === 'list' }, element('label', {}, words.field, field), submit)

  /** Only adds what is new, so that a screen reader doesn't read the rest again. */
  function showMessages({ messages }: Conversation) {
    // With two messages drawn and three received, `slice(2)` leaves the third. A late reply that
    // holds fewer than are drawn adds nothing.
    for (const { author, text } of messages.slice(log.querySelectorAll('.member, .support').length)) {
      log.append(element('p', { className: author }, element('b', {}, words[author]), text))
      log.scrollTop = log.scrollHeight
    }
  }

  function enter(conversation?: Conversation) {
    openId = conversation?.id
    // Emptying the log also sets the count of drawn messages back to zero, so `showMessages` then
    // draws the whole conversation.
    log.replaceChildren(element('p', {}, words.intro))
    if (conversation) showMessages(conversation)
    form.hidden = false
    field.focus()
  }

  async function showList() {
    log.append(button(words.start, () => enter()))
    const conversations = await load()
    // A visible form means that the member has begun a new conversation while the list was
    // loading, and the buttons would land among its messages.
    if (form.hidden)
      log.append(...conversations.map((one) => button(one.messages[0]!.text, () => enter(one))))
  }

  async function showAnswers() {
    // `openId` is compared after the reply has come, so a member who has moved to another
    // conversation meanwhile gets that one's messages.
    const conversation = (await load()).find(({ id }) => id === openId)
    if (conversation) showMessages(conversation)
  }

  form.onsubmit = async (event) => {
    event.preventDefault()
    const text = field.value.trim()
    // `readOnly` doubles as the sign that a message is on its way, so a second press doesn't send
    // it twice.
    if (!text || field.readOnly) return field.focus()
    field.readOnly = true
    problem.textContent = ''
    try {
      // JSON leaves out an undefined `conversationId`, as with the first message of a new
      // conversation. The id in the reply then sends the next message to the same one.
      const conversation: Conversation = await ask('messages', { text, conversationId: openId, sender })
      openId = conversation.id
      field.value = ''
      showMessages(conversation)
    } catch {
      // The field keeps its text, so the member can send it again.
      problem.textContent = words.notSent
    }
    field.readOnly = false
  }

  if (view !== 'list') log.append(element('p', {}, words.intro))
  const loaded = view === 'list' ? showList() : showAnswers()
  // This handles the failure for callers that ignore `loaded`; those that await it still see it
  // reject.
  loaded.catch(() => (problem.textContent = words.notLoaded))
  // A failed check is dropped without a word, since the next follows three seconds later.
  const timer = setInterval(() => openId && showAnswers().catch(() => {}), ANSWER_CHECK_MS)
  return { content: [log, problem, form], loaded, stop: () => clearInterval(timer) }
}

/** Gives the function that takes the messenger away without calling `onClose`. */
export function openMessenger({ onClose, ...opening }: Opening & { onClose?: () => void }) {
  const words = inPageLanguage(WORDS)
  const { content, stop } = drawMessenger(opening)
  // The button may name `dialog` before its declaration, because the handler runs only once it is
  // pressed.
  const top = element(
    'div',
    { className: 'top' },
    element('h2', {}, opening.view === 'list' ? words.list : words.title),
    element('button', { onclick: () => dialog.close() }, systemWords().close),
  )
  const dialog = element('dialog', { className: 'kivo-chat', ariaLabel: words.title }, top, ...content)

  function remove() {
    stop()
    // Closing fires the `close` event, which would call `onClose` even when the messenger is taken
    // away from outside.
    dialog.onclose = null
    dialog.close()
    dialog.remove()
  }
  // Runs for the button and the Escape key alike. The dialog is closed by then, so the `close()`
  // in `remove` does nothing.
  dialog.onclose = () => {
    remove()
    onClose?.()
  }
  // A sheet of the app that lies below must not take these keys for its own.
  dialog.onkeydown = dialog.onkeyup = (event) => event.stopPropagation()
  // `showModal` throws for a dialog that isn't in the document yet.
  document.body.append(dialog)
  dialog.showModal()
  return remove
}

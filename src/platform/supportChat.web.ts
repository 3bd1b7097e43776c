/*
 * Draws the support chat within the page and reports log-ins, updates and log-outs to the local
 * server. `sender` is whoever writes: the member after `logIn`, otherwise a visitor whose id is
 * made when first needed and then kept until the log-out. Each opening passes it on and replaces
 * the messenger before it.
 */
import { lockGate } from './lockGate'
import type { SupportChat } from './supportChat'
import type { openMessenger, Sender } from './supportMessenger.web'
import { tellLocalServer } from './tellLocalServer'

let sender: Sender | undefined
/**
 * Stays set after the member has closed the messenger; calling it again then changes nothing.
 */
let removeMessenger: (() => void) | undefined

const asVisitor = () => (sender ??= { visitorId: crypto.randomUUID() })

async function open(opening: Omit<Parameters<typeof openMessenger>[0], 'sender'>) {
  const messenger = await import('./supportMessenger.web')
  // The lock may have closed while the import was loading.
  if (lockGate.isClosed()) return
  removeMessenger?.()
  removeMessenger = messenger.openMessenger({ ...opening, sender: asVisitor() })
}

export const supportChat: SupportChat = {
  start: async () => true,
  async logIn(userId, hash) {
    sender = { userId, hash }
    tellLocalServer('intercom', 'login', { userId })
  },
  logInVisitor: async () => asVisitor(),
  updateUser: async (attributes) => tellLocalServer('intercom', 'update', attributes),
  async setPushToken() {}, // a page hears of answers only while it is open
  compose: (initialMessage, onClose) => open({ view: 'new', initialMessage, onClose }),
  showHome: () => open({ view: 'list' }),
  showConversations: () => open({ view: 'list' }),
  showConversation: (id) => open({ view: { id } }),
  async hide() {}, // in a page the lock lies above it
  async logOut() {
    removeMessenger?.()
    if (sender) tellLocalServer('intercom', 'logout')
    sender = undefined
  },
}

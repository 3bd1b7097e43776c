import { lockGate } from './lockGate'
import { localOrigin } from './settings'
import type { SupportChat } from './supportChat'
import type { Opening } from './supportMessenger.web'
import { tellLocalServer } from './tellLocalServer'

let sender: { userId: string; hash: string } | { visitorId: string } | undefined
let removeMessenger: (() => void) | undefined

const asVisitor = () => (sender ??= { visitorId: crypto.randomUUID() })

async function ask(path: string, fields: object = {}) {
  const body = JSON.stringify({ ...fields, sender: asVisitor() })
  const response = await fetch(`${localOrigin}/outside/intercom/${path}`, { method: 'POST', body })
  if (!response.ok) throw new Error(`The messenger's server answered ${response.status}`)
  return response.json()
}

async function open(opening: Omit<Opening, 'load' | 'send'>) {
  const { openMessenger } = await import('./supportMessenger.web')
  if (lockGate.isClosed()) return
  removeMessenger?.()
  removeMessenger = openMessenger({
    ...opening,
    load: () => ask('conversations'),
    send: (text, conversationId) => ask('messages', { text, conversationId }),
  })
}

export const supportChat: SupportChat = {
  start: async () => true,
  async logIn(userId, hash) {
    sender = { userId, hash }
    tellLocalServer('intercom', 'login', { userId })
  },
  logInVisitor: async () => asVisitor(),
  updateUser: async (attributes) => tellLocalServer('intercom', 'update', attributes),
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

import * as intercom from '@intercom/messenger-js-sdk'
import { supportChat, type SupportChat } from './supportChat'

type PageChat = Pick<SupportChat, 'logIn' | 'updateUser' | 'compose' | 'showHome' | 'logOut'>

interface Workspace {
  appId: string
  /** The messenger's server. */
  apiBase: string
}

const chatOf = ({ appId, apiBase }: Workspace): PageChat => ({
  async logIn(userId, hash) {
    const settings = { app_id: appId, api_base: apiBase, user_id: userId, user_hash: hash }
    if (window.Intercom) return intercom.boot(settings)
    intercom.Intercom(settings)
    // The kit has just put a server of its own choice there. The messenger reads it once it has loaded.
    Object.assign(window.intercomSettings ?? {}, { api_base: apiBase })
  },
  updateUser: async (attributes) => window.Intercom && intercom.update(attributes),
  compose: async (initialMessage = '') => intercom.showNewMessage(initialMessage),
  showHome: async () => intercom.show(),
  logOut: async () => window.Intercom && intercom.shutdown(),
})

/** The support messenger of the insurer's web pages. Until a workspace is known, it is the one of the app's browser build. */
export const pageChat = {
  current: supportChat as PageChat,
  start(workspace: Workspace) {
    pageChat.current = chatOf(workspace)
  },
}

import { query, url } from '../../core'

/** What support hasn't settled yet. */
export interface ActiveContacts {
  /** In the chat. */
  totalActiveConvosSync?: number | null
  /** Answered by e-mail. */
  totalActiveConvosAsync?: number | null
  totalActiveCallbackRequests?: number | null
}

/** The server knows the member by the token. */
export const useTotalActiveConvosByUserQuery = query(() => ({
  key: ['care_conversation_context/get_total_active_convos_by_user'],
  get: url<ActiveContacts>`/care_conversation_context/get_total_active_convos_by_user`,
  shape: {
    'totalActiveConvosSync?': 'number',
    'totalActiveConvosAsync?': 'number',
    'totalActiveCallbackRequests?': 'number',
  },
  own: { retry: false },
}))

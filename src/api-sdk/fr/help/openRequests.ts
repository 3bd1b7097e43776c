import { orElse, query, url } from '../../core'

/** What support hasn't settled yet. */
export interface ActiveContacts {
  /** In the chat. */
  totalActiveConvosSync: number
  /** Answered by e-mail. */
  totalActiveConvosAsync: number
  totalActiveCallbackRequests: number
}

export const CONTACTS = url<ActiveContacts>`/care_conversation_context/get_total_active_convos_by_user`

/** The server knows the member by the token. */
export const useTotalActiveConvosByUserQuery = query(() => ({
  key: ['care_conversation_context/get_total_active_convos_by_user'],
  get: CONTACTS,
  shape: {
    totalActiveConvosSync: orElse('number', 0),
    totalActiveConvosAsync: orElse('number', 0),
    totalActiveCallbackRequests: orElse('number', 0),
  },
  own: { retry: false },
}))

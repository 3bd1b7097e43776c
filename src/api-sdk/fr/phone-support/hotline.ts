import { query, url, type Id } from '../../core'

export interface HotlineAccess {
  hasHotlineAccess?: boolean
  hotlinePhoneNumber?: string | null
}

export const usePhoneSupportHasHotlineAccessQuery = query((userId: Id) => ({
  key: ['phoneSupport', { userId }],
  get: url<HotlineAccess>`/users/${userId}/phone_support`,
  shape: { 'hasHotlineAccess?': 'boolean', 'hotlinePhoneNumber?': 'string' },
}))

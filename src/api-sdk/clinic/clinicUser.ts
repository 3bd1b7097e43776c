import { mutation, query, url } from '../core'
import { MEDICAL_CHAT_QUERIES_KEY } from './keys'
import type { ClinicUser } from './records'

export const useClinicUserQuery = query(() => ({
  key: [MEDICAL_CHAT_QUERIES_KEY, 'useClinicUserQuery'],
  get: url<ClinicUser>`/clinic/clinic_user`,
  shape: { 'id?': 'string', 'phone?': 'string' },
  saved: false,
}))

/** It waits for the refresh, or the screen behind the form would ask for the number again. */
export const useUpdateClinicUserMutation = mutation({
  ifLost: 'again',
  inTurn: 'clinic-phone',
  send: ({ phone }: { phone: string }, { api }) => api.patch('/clinic/clinic_user', { phone }),
  // The refresh may fail.
  edits: ({ phone }) => [
    { key: useClinicUserQuery.getKey(), to: (user: ClinicUser) => ({ ...user, phone }), restore: true },
  ],
  refresh: () => [useClinicUserQuery.getKey()],
  waits: true,
})

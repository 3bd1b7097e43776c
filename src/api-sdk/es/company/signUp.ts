// Web pages open an account for whom a company, or an insured partner, has invited.
import { mutation } from '../../core'

export interface SignUp {
  password: string
  [field: string]: unknown
}

/** Fails when the address is taken. `active` asks for accounts in use only. */
export const useCheckEmailExistenceMutation = mutation({
  ifLost: 'again',
  async send({ email, active }: { email: string; active: boolean }, { api }) {
    await api.post('/users/check_email_does_not_exist', { email, active })
  },
})

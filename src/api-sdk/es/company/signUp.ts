// Web pages open an account for whom a company, or an insured partner, has invited.
import { convertObjectKeysToSnakeCase, mutation, type Tools } from '../../core'

export interface SignUp {
  password: string
  [field: string]: unknown
}

/** Opens the account and signs its owner in. A clear password never leaves the browser. */
export const signUp = (path: string, { password, ...fields }: SignUp, { api, rawApi }: Tools) =>
  api.postAndSaveTokens(path, {
    ...convertObjectKeysToSnakeCase<object>(fields),
    prehashed_password: rawApi.prehashPassword(password),
  })

/** Fails when the address is taken. `active` asks for accounts in use only. */
export const useCheckEmailExistenceMutation = mutation({
  async send({ email, active }: { email: string; active: boolean }, { api }) {
    await api.post('/users/check_email_does_not_exist', { email, active })
  },
})

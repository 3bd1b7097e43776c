// Web pages open an account for whoever joins with a company, or was invited.
import { convertObjectKeysToSnakeCase, isRefusal, UnconfirmedError, type Tools } from '../core'
import { sendOrFind } from '../core/sendAndCheck'

interface Credentials {
  prehashed_password: string
  /** Without one, a lost answer leaves nobody to ask. */
  email?: string
}

/** Opens an account and signs its owner in. If only the answer was lost, the account is there, and lets them in. */
export const openAccount = (
  { email, prehashed_password }: Credentials,
  open: () => Promise<unknown>,
  { rawApi }: Tools,
) =>
  sendOrFind(open, async (failure) => {
    if (isRefusal(failure)) return undefined
    if (!email) throw new UnconfirmedError()
    return rawApi.auth.queryAndSaveTokens('/login', { data: { email, prehashed_password } })
  })

/** A clear password never leaves the browser. `email` is the account's, if it isn't among the fields. */
export function signUp<Fields extends { password: string; email?: unknown }>(
  path: string,
  { password, ...fields }: Fields,
  tools: Tools,
  email = fields.email,
) {
  const prehashed_password = tools.rawApi.prehashPassword(password)
  const body = { ...convertObjectKeysToSnakeCase<object>(fields), prehashed_password }
  return openAccount(
    { prehashed_password, email: typeof email === 'string' ? email : undefined },
    () => tools.api.postAndSaveTokens(path, body),
    tools,
  )
}

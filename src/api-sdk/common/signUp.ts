// Web pages open an account for whoever joins with a company, or was invited.
import { convertObjectKeysToSnakeCase, type Tools } from '../core'

/** Opens the account and signs its owner in. A clear password never leaves the browser. */
export const signUp = <Fields extends { password: string }>(
  path: string,
  { password, ...fields }: Fields,
  { api, rawApi }: Tools,
) =>
  api.postAndSaveTokens(path, {
    ...convertObjectKeysToSnakeCase<object>(fields),
    prehashed_password: rawApi.prehashPassword(password),
  })

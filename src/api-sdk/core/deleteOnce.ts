import { isApiError, isLost } from './errors'
import type { Tools } from './tools'
import type { Target } from './url'

/** Deletes a record that may be gone already: then an earlier try has lost only its answer. */
export async function deleteOnce({ api }: Pick<Tools, 'api'>, path: Target, body?: unknown) {
  const remove = () =>
    api.del(path, body).catch((error: unknown) => {
      if (!isApiError(error) || error.status !== 404) throw error
    })
  // Without an answer nobody knows, so the same is asked once more.
  await remove().catch((error: unknown) => (isLost(error) ? remove() : Promise.reject(error)))
}

import { localOrigin, setting } from '@/platform/settings'
import { ApiError } from '../core'
import { decodeAnswer, send } from '../core/http/executeHttpRequest'

/** The editors' content service. Without settings the local server plays it. */
const config = {
  DATO_CONTENT_URL: setting('DATO_CONTENT_URL') ?? `${localOrigin}/outside/content`,
  /** Sent as it is, with the "Bearer " before the token. */
  DATO_API_KEY: setting('DATO_API_KEY') ?? 'Bearer local',
  /** The preview also gives what isn't published yet. */
  DATO_PREVIEW_CLIENT_ENABLED: setting('DATO_PREVIEW_CLIENT_ENABLED') === '1',
}

interface Operation {
  operationName: string
  query: string
  variables: Record<string, unknown>
}

/** Asks the content service one thing, and gives the answer's data. */
export async function askContent(operation: Operation): Promise<Record<string, unknown>> {
  const { DATO_CONTENT_URL, DATO_API_KEY, DATO_PREVIEW_CLIENT_ENABLED } = config
  const answer = (await send(
    `${DATO_CONTENT_URL}${DATO_PREVIEW_CLIENT_ENABLED ? '/preview' : ''}`,
    decodeAnswer,
    {
      method: 'POST',
      headers: { Authorization: DATO_API_KEY, 'Content-Type': 'application/json' },
      body: JSON.stringify(operation),
    },
  )) as { data?: Record<string, unknown>; errors?: unknown[] }
  // The service refuses a query with the status of a success.
  if (answer.errors?.length || !answer.data) throw new ApiError(400, answer)
  return answer.data
}

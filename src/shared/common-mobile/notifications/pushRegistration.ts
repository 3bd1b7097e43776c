import { authHelpers, isApiError, url, type Id, type SessionAnswer } from '@/api-sdk/core'
import { executeHttpRequest } from '@/api-sdk/core/http/executeHttpRequest'
import { notifications } from '@/platform/notifications'
import { storage } from '@/foundation/storage'

const REGISTRATION_KEY = 'pushNotificationTokens'
/** Set while a server may still send a former member's notifications to this phone. */
export const TOKEN_TO_GIVE_UP_KEY = 'pushTokenToGiveUp'
const RETRY_MS = 5000

/** It holds how its server is reached: by the time of the removal, another country's app may be running. */
export interface PushRegistration {
  registrationToken: string
  /** Missing until the server has answered, and in the countries whose server gives none. */
  id?: Id
  apiHost: string
  headers: Record<string, string>
}

export const storedPushRegistration = () => storage.getObject<PushRegistration>(REGISTRATION_KEY)
export const storePushRegistration = (registration: PushRegistration) =>
  storage.setObject(REGISTRATION_KEY, registration)

/** The client sends nothing after a sign-out, so these requests carry the last tokens themselves and store none. */
async function deleteOnServer({ id, apiHost, headers }: PushRegistration) {
  const [token, refreshToken] = [authHelpers.get('token'), authHelpers.get('refreshToken')]
  const send = (method: string, path: string, Authorization: string) =>
    executeHttpRequest(apiHost + path, { method, headers: { ...headers, Authorization } })
  const remove = (bearer: string | null) =>
    send('DELETE', url`/push_notification_tokens/${id}`.text, `Bearer ${bearer}`)

  try {
    await remove(token)
  } catch (error) {
    if (!isApiError(error) || error.status !== 401) throw error
    await remove(((await send('POST', '/refresh', `Refresh ${refreshToken}`)) as SessionAnswer).token)
  }
}

// One step at a time, so that none of them hits the next member's registration.
let work: Promise<void> = Promise.resolve()
let retry: ReturnType<typeof setTimeout> | undefined

/** Rejects while a former member's token can't be given up, and then goes on trying by itself. */
export function giveUpFormerPushToken() {
  const attempt = work.then(async () => {
    clearTimeout(retry)
    if (!storage.getString(TOKEN_TO_GIVE_UP_KEY)) return
    await notifications.giveUpPushToken()
    storage.remove(TOKEN_TO_GIVE_UP_KEY)
  })
  work = attempt.catch(() => void (retry = setTimeout(giveUpFormerPushToken, RETRY_MS)))
  return attempt
}

/**
 * Stops the member's notifications: the server forgets this phone, or else the phone gives its token up.
 * With `askServer`, the stored tokens must still be that member's.
 */
export function releasePushRegistration({ askServer }: { askServer: boolean }) {
  const registration = storedPushRegistration()
  if (!registration) return
  storage.setString(TOKEN_TO_GIVE_UP_KEY, 'true')
  storage.remove(REGISTRATION_KEY)
  if (askServer && registration.id) {
    work = deleteOnServer(registration).then(
      () => storage.remove(TOKEN_TO_GIVE_UP_KEY),
      () => {}, // the request has logged its failure
    )
  }
  void giveUpFormerPushToken()
}

import { useEffect } from 'react'
import type { Id } from '@/api-sdk/core'
import { device } from '@/platform/device'
import { setting } from '@/platform/settings'
import { supportChat, type ChatAttributes } from '@/platform/supportChat'
import { Logger } from '@/foundation/logger'
import { onSignOut } from '@/foundation/signOut'
import type { CountryApp } from '../app/CountryApp'
import { storedPushRegistration } from '../notifications/pushRegistration'

const STANDARD_ATTRIBUTES = new Set([
  'email',
  'name',
  'phone',
  'language_override',
  'signed_up_at',
  'unsubscribed_from_emails',
  'companies',
])

/** Resolves to whether there is a messenger: a country without one has none, nor a build without its settings. */
export async function startIntercom(app: CountryApp) {
  if (!app.supportChat) return false
  const apiKey = setting(`INTERCOM_${device.os}_API_KEY`, { country: app.country })
  return supportChat.start({ appId: app.supportChat.appId, apiKey }).catch((error) => {
    Logger.warn('Could not start the support chat', { error })
    return false
  })
}

/** Either the token or the log-in comes last, so each calls this. */
export async function sendPushTokenToIntercom() {
  const token = storedPushRegistration()?.registrationToken
  if (!token) return
  await supportChat.setPushToken(token).catch((error) => {
    Logger.warn('The support chat did not take the push token', { error })
  })
}

// Neither waits for the start, which the next call follows anyway: a sign-out can't slip in between.
export async function initIntercomUser(app: CountryApp, userId: Id, userHash: string) {
  void startIntercom(app)
  await supportChat.logIn(String(userId), userHash)
  void sendPushTokenToIntercom()
}

export async function logoutFromIntercom(app: CountryApp) {
  void startIntercom(app)
  await supportChat.logOut()
}

/** The kit remembers its member from one run to the next, so this holds even when nothing has opened it. */
export function useLogoutFromIntercomAtSignOut(app: CountryApp) {
  useEffect(() => app.supportChat && onSignOut(() => logoutFromIntercom(app)), [app])
}

export async function updateIntercomUser(record: Record<string, unknown>) {
  const standard: ChatAttributes = {}
  const customAttributes: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(record)) {
    if (value === undefined) continue
    if (name === 'user_id') standard.user_id = String(value)
    else if (STANDARD_ATTRIBUTES.has(name)) standard[name] = value
    else customAttributes[name] = value
  }
  await supportChat.updateUser({ ...standard, customAttributes })
}

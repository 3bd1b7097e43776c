import type { Id } from '@/api-sdk/core'
import { device } from '@/platform/device'
import { setting } from '@/platform/settings'
import { supportChat, type ChatAttributes } from '@/platform/supportChat'
import { Logger } from '@/foundation/logger'
import { onSignOut } from '@/foundation/signOut'
import { frConfig, isAppCenterBuild, type FrConfig } from '../../../config'

const STANDARD_ATTRIBUTES = new Set([
  'email',
  'name',
  'phone',
  'language_override',
  'signed_up_at',
  'unsubscribed_from_emails',
  'companies',
])

export const intercomAppId = (config: FrConfig) =>
  isAppCenterBuild ? config.INTERCOM_DEV_ID : config.INTERCOM_PROD_ID

/** Resolves to whether there is a messenger: a build without its settings has none. */
export const startIntercom = () =>
  supportChat
    .start({
      appId: intercomAppId(frConfig),
      apiKey: setting(`INTERCOM_${device.os}_API_KEY`, { country: 'fr' }),
    })
    .catch((error) => {
      Logger.warn('Could not start the support chat', { error })
      return false
    })

// Neither waits for the start, which the next call follows anyway: a sign-out can't slip in between.
export async function initIntercomUser(userId: Id, userHash: string) {
  void startIntercom()
  await supportChat.logIn(String(userId), userHash)
}

export async function logoutFromIntercom() {
  void startIntercom()
  await supportChat.logOut()
}

onSignOut(logoutFromIntercom)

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

import { Platform } from 'react-native'
import { localOrigin, setting } from '@/platform/settings'
import { Logger } from '@/foundation/logger'

function clickHosts() {
  if (Platform.OS === 'web')
    return [`${localOrigin}/outside/customerio-links`, `${localOrigin}/outside/customerio-mail`]
  return [setting('CUSTOMER_IO_LINK_HOST'), setting('CUSTOMER_IO_MAIL_HOST')].filter(Boolean)
}

/** A link of a message opens the app without passing through Customer.io, so the app reports the click. */
export async function trackCustomerIoLink(linkId?: string | null) {
  // No encoding keeps "." and ".." from changing the path.
  if (!linkId || /^\.\.?$/.test(linkId)) return
  try {
    const path = `/click/${encodeURIComponent(linkId)}`
    await Promise.all(clickHosts().map((host) => fetch(`${host}${path}`, { method: 'POST' })))
    Logger.debug('👣 CustomerIO event tracked', { linkId })
  } catch (error) {
    Logger.warn('Failed to track CustomerIO event', { error })
  }
}

import { Logger } from '@/foundation/logger'
import type { FrConfig } from '../config'

interface Report {
  config: FrConfig
  deliveryId: string
  deliveryToken: string
  opened: boolean
}

/** Tells Customer.io what became of its notification. A lost report is only a gap in a statistic. */
export function trackOpenCustomerIoPushNotifications({ config, deliveryId, deliveryToken, opened }: Report) {
  const { CUSTOMER_IO_TRACK_HOST: host, CUSTOMER_IO_SITE_ID: siteId, CUSTOMER_IO_API_KEY: key } = config
  if (!siteId) return Logger.debug('No Customer.io SITE ID config')
  if (!key) return Logger.debug('No Customer.io API KEY config')

  Logger.info('[CIO DEBUG] Tracking CIO open event', { deliveryId, opened })
  return fetch(`${host}/api/v1/push/events`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Basic ${btoa(`${siteId}:${key}`)}` },
    body: JSON.stringify({
      event: opened ? 'opened' : 'delivered',
      delivery_id: deliveryId,
      device_id: deliveryToken,
      timestamp: Math.round(Date.now() / 1000),
    }),
  }).catch(() => {})
}

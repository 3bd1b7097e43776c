import type { AnalyticsCall, Integrations } from '@/platform/analytics'

const CUSTOMER_IO = 'Customer.io'

export const defaultIntegrations = (isLimited: boolean): Integrations =>
  isLimited ? { [CUSTOMER_IO]: false } : {}

/**
 * The calls that go to Segment for one call of the app. Where Customer.io is limited, it gets the events
 * that ask for it and each screen as a "screen_viewed" event, and never an identify.
 */
export function routeCall(
  call: AnalyticsCall,
  { isLimited = false, sendToCustomerIo = false },
): AnalyticsCall[] {
  if (!isLimited) return [call]
  const limited = { ...call, integrations: { [CUSTOMER_IO]: call.type === 'track' && sendToCustomerIo } }
  if (call.type !== 'screen') return [limited]
  const screenViewed: AnalyticsCall = {
    type: 'track',
    event: 'screen_viewed',
    properties: { ...call.properties, name: call.name },
    integrations: { All: false, [CUSTOMER_IO]: true },
  }
  return [screenViewed, limited]
}

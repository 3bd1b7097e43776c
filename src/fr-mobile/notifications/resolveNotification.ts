/*
 * Passes a notification on to the handler that its name selects, and reports it for tracking. The
 * delivery is reported first, whether or not the member pressed the notification, then the handler
 * runs, and a press ends with an event of its own. The handlers get the full data and the
 * remaining tools, but neither config nor trackEvent.
 */
import type { AppNotification, NotificationData } from '@/shared/common-mobile/notifications/types'
import type { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { Logger } from '@/foundation/logger'
import type { FrConfig } from '../config'
import { trackOpenCustomerIoPushNotifications } from './customerIo'
import {
  defaultNotificationHandler,
  medicalConversationResponseNotificationHandler,
  mfaOperationPendingNotificationHandler,
  proactiveCareNotificationHandler,
  reimbursementNotificationHandler,
  type NotificationHandlerParams,
} from './handlers'
import { asText } from '@/shared/common-mobile/notifications/values'

/**
 * These names share one handler, and their click events carry the tracking reference.
 */
const MEDICAL_CONVERSATION_NOTIFICATION_NAMES = [
  'medical_conversation_response_push_notification',
  'medical_conversation_open_push_notification',
  'medical_conversation_unread_message_reminder_push_notification',
]

/** The handler, and what the click's event says besides the name. */
function choose({ name = '', ...data }: NotificationData) {
  if (name === 'reimbursement_push_notification') return { handle: reimbursementNotificationHandler }
  if (name === 'proactive_care_notification') {
    return { handle: proactiveCareNotificationHandler, campaignId: data.proactive_care_campaign_id }
  }
  if (MEDICAL_CONVERSATION_NOTIFICATION_NAMES.includes(name)) {
    return { handle: medicalConversationResponseNotificationHandler, trackingRef: data.tracking_ref }
  }
  if (name === 'mfa_operation_pending_push_notification')
    return { handle: mfaOperationPendingNotificationHandler }
  // Unknown names end here, and so does a missing one, which the default turned into an empty
  // text.
  return { handle: defaultNotificationHandler }
}

interface Tools extends Omit<NotificationHandlerParams, 'data'> {
  config: FrConfig
  trackEvent: ReturnType<typeof useTracking>['trackEvent']
}

export function resolveNotification(
  { type, data }: AppNotification,
  { config, trackEvent, ...tools }: Tools,
) {
  // The values may speak of the member's health.
  if (!data.name) Logger.warn('Notification received without name', { fields: Object.keys(data) })

  // Both values are needed for the report; a notification without them skips it.
  const deliveryId = asText(data['CIO-Delivery-ID'])
  const deliveryToken = asText(data['CIO-Delivery-Token'])
  if (deliveryId && deliveryToken) {
    void trackOpenCustomerIoPushNotifications({ config, deliveryId, deliveryToken, opened: tools.clicked })
  }

  // What remains beside the handler, a campaign id or a tracking reference, goes into the click's
  // event below.
  const { handle, ...tracked } = choose(data)
  handle({ data, ...tools })
  if (tools.clicked) {
    trackEvent({ name: 'mobile_notification_clicked', properties: { type, name: data.name, ...tracked } })
  }
}

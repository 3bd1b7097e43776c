import type { QueryClient } from '@tanstack/react-query'
import { MEDICAL_CHAT_QUERIES_KEY } from '@/api-sdk/clinic/keys'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import { device } from '@/platform/device'
import { openLink } from '@/shared/common-mobile/deep-links/openLink'
import { isAwayFromTabs } from '@/shared/common-mobile/navigation/openLater'
import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { storage } from '@/foundation/storage'
import { SHOULD_DISPLAY_INSURANCE_TAB_BADGE } from '../dashboard/insurance-tab/badge'
import type { Target } from '../links/memberLink'
import { isStaffLink } from '../links/staffLinks'
import { redirectTarget } from './redirects'
import { asFields, asId, asText } from '@/shared/common-mobile/notifications/values'

export interface NotificationHandlerParams {
  data: NotificationData
  /** False for one that was only delivered while the app is open. */
  clicked: boolean
  open(target: Target): void
  queryClient: QueryClient
}

export function reimbursementNotificationHandler({
  data,
  clicked,
  open,
  queryClient,
}: NotificationHandlerParams) {
  const reimbursementId = asId(data.reimbursement_id)
  if (!reimbursementId) return
  storage.setObject(SHOULD_DISPLAY_INSURANCE_TAB_BADGE, true)
  if (clicked) {
    // The list opens above what the member is doing. The way to the tab would close that.
    if (!isAwayFromTabs()) open({ name: 'InsuranceTab' })
    open({ name: 'CareEventDetailList', params: { reimbursementId } })
  }
  void queryClient.invalidateQueries({ queryKey: [QueryKeyTag.InsuranceApi] })
}

export function proactiveCareNotificationHandler({ data, clicked, open }: NotificationHandlerParams) {
  const proactiveCareNotificationId = Number(data.proactive_care_notification_id)
  if (!clicked || Number.isNaN(proactiveCareNotificationId)) return
  open({ name: 'ProactiveCareNotificationInfo', params: { proactiveCareNotificationId } })
}

export function medicalConversationResponseNotificationHandler(params: NotificationHandlerParams) {
  const { data, clicked, open, queryClient } = params
  const medicalConversationId = asText(data.medical_conversation_id)
  if (medicalConversationId) {
    for (const key of [MEDICAL_CHAT_QUERIES_KEY, 'user'])
      void queryClient.invalidateQueries({ queryKey: [key] })
  }
  if (!clicked) return
  if (!medicalConversationId) return open({ name: 'MedicalChat' })
  const redirectToParams = { medicalConversationId, topic: asText(data.topic) }
  open({ name: 'HealthTab', params: { redirectTo: 'medicalConversation', redirectToParams } })
}

/** It can't wait for a press: somebody else may be using the account. */
export function mfaOperationPendingNotificationHandler({ data, clicked, open }: NotificationHandlerParams) {
  const [operationId, description, type] = [data.operation_id, data.description, data.type].map(asText)
  if (!operationId) return
  const requestedAt = clicked ? undefined : Date.now()
  open({ name: 'MFAPendingOperation', params: { operationId, description, type, requestedAt } })
}

const richPushLink = (data: NotificationData) =>
  asText(device.os === 'ios' ? asFields(asFields(data.CIO)?.push)?.link : data.link)

export function defaultNotificationHandler({ data, clicked, open }: NotificationHandlerParams) {
  if (!clicked) return
  if (asText(data.redirect_screen)) {
    const target = redirectTarget(data)
    return target && open(target)
  }
  const link = asText(data.redirect_deep_link) ?? richPushLink(data)
  if (link && !isStaffLink(link)) void openLink(link)
}

import { NotificationType } from '@/api-sdk/fr/enums/members'
import type { Notification } from '@/api-sdk/fr/records/user'

type Notifications = readonly Notification[] | null | undefined

const firstOf = (type: NotificationType) => (notifications: Notifications) =>
  notifications?.find(({ notificationType }) => notificationType === type) ?? null

export const getSurcoDeclarationNotification = firstOf(NotificationType.SurcoDeclaration)
export const getTpCardStatusNotification = firstOf(NotificationType.TpCardStatus)

export const isSurcoDeclarationNotificationActive = (notifications: Notifications) =>
  getSurcoDeclarationNotification(notifications) !== null

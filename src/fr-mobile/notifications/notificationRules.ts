import { NotificationType } from '@/api-sdk/fr/enums/members'
import type { Notification } from '@/api-sdk/fr/records/user'
import type { AppBadges } from '../store/slices'

type Notifications = readonly Notification[] | null | undefined

const firstOf = (type: NotificationType) => (notifications: Notifications) =>
  notifications?.find(({ notificationType }) => notificationType === type) ?? null

export const getSurcoDeclarationNotification = firstOf(NotificationType.SurcoDeclaration)
export const getTpCardStatusNotification = firstOf(NotificationType.TpCardStatus)

export const isSurcoDeclarationNotificationActive = (notifications: Notifications) =>
  getSurcoDeclarationNotification(notifications) !== null

export const isTpCardStatusNotificationActive = (notifications: Notifications) =>
  getTpCardStatusNotification(notifications) !== null

export const isTpCardStatusBadgeActive = (badges: AppBadges | null, notifications: Notifications) =>
  isTpCardStatusNotificationActive(notifications) && !badges?.tpCardStatus?.viewed

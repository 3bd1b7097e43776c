import type { Id } from '@/api-sdk/core'
import type { ForYouItem } from '@/api-sdk/fr/forYou'
import { colors, type IconProps } from '@/design-system'
import { ctasOf, isWebAddress } from '../for-you/actions'
import { hasBillingRecoveryContent, isBillingRecoveryItem } from '../for-you/billingRecovery'

/** The member's open requests of one kind. They leave the list when they are settled, and not before. */
export interface CareNotification {
  id: Id
  notificationType: 'care' | 'careChat' | 'careEmail' | 'careCallback'
  source: string
  title: string
  content?: string
  ctaTitle: string
  open(): void
}

/** An entry of the list. All but the open requests are prepared by the insurer. */
export type NotificationEntry = CareNotification | ForYouItem

export const isCareNotification = (entry: NotificationEntry): entry is CareNotification => 'open' in entry

/** The item's first button that leads anywhere. */
export const ctaOf = (item: ForYouItem) => ctasOf(item).find(({ action }) => action)

/** Whether this version of the app can show what the item tells and open what it names. */
export function isValidForYouItemNotification(item: ForYouItem, routeNames: ReadonlySet<string>) {
  const action = ctasOf(item)[0]?.action
  if (action && !isWebAddress(action) && routeNames.size && !routeNames.has(action)) return false
  return !isBillingRecoveryItem(item) || hasBillingRecoveryContent(item)
}

interface Characteristics {
  /** Without one, the entry shows the character. */
  icon?: IconProps['visual']
  iconVariant?: IconProps['variant']
  backgroundColor?: string
  isDismissable?: boolean
}

const quiet = (icon: IconProps['visual']): Characteristics => ({
  icon,
  iconVariant: 'grey600',
  backgroundColor: colors.grey50,
})

const characteristics = new Map<string | null | undefined, Characteristics>([
  [
    'alert',
    { icon: 'RoundedExclamationMark', iconVariant: 'negative700', backgroundColor: colors.negative100 },
  ],
  ['info', { ...quiet('RoundedInfo'), isDismissable: true }],
  ['careChat', quiet('ChatDots')],
  ['careEmail', quiet('Email')],
  ['careCallback', quiet('Phone')],
  ['care', {}],
])

/** A type that is newer than this version of the app looks like any news, and stays. */
export const characteristicsOf = ({ notificationType }: NotificationEntry) =>
  characteristics.get(notificationType) ?? quiet('RoundedInfo')

import { addDays } from 'date-fns/addDays'
import type { TpCardStatus } from '@/api-sdk/fr/enums/tpCard'
import type { Beneficiary, TpCard } from '@/api-sdk/fr/records/insuranceProfile'
import type { Address } from '@/api-sdk/fr/records/user'
import { addMonths, createDate, formatDate, parseDate } from '@/foundation/dates'
import type { FrT } from '../../../../typed'

// Each function also answers without `t`, in French.
const GROUPS = {
  shipped: { tagColor: 'positive', tagLabel: 'Expédiée', deliveryLabel: 'Envoyée' },
  ready: { tagColor: 'pink700', tagLabel: 'En préparation', deliveryLabel: 'Livraison prévue' },
  inReview: { tagColor: 'positive700', tagLabel: 'En traitement', deliveryLabel: 'Dernière mise à jour' },
  returned: { tagColor: 'warning', tagLabel: 'Problème de livraison', deliveryLabel: '1er envoi' },
  cancelled: { tagColor: 'warning', tagLabel: 'Annulée', deliveryLabel: 'Envoyée' },
  renewalPeriod: { tagColor: 'pink700', tagLabel: 'En préparation', deliveryLabel: 'Livraison prévue début' },
} as const

const GROUP_OF: Partial<Record<string, keyof typeof GROUPS>> = {
  shipped: 'shipped',
  resent_to_company: 'shipped',
  resent_to_user: 'shipped',
  ready_to_send: 'ready',
  sent: 'ready',
  in_review: 'inReview',
  returned: 'returned',
  scrapped: 'cancelled',
  skipped: 'cancelled',
  cancelled: 'cancelled',
} satisfies Record<TpCardStatus, keyof typeof GROUPS>

const DAYS_TO_DELIVERY: Partial<Record<TpCardStatus | '', number>> = { ready_to_send: 21, sent: 14 }

export function getTpCardStatusParams(status: string | undefined, isInRenewalPeriod?: boolean, t?: FrT) {
  const group = isInRenewalPeriod ? 'renewalPeriod' : GROUP_OF[status ?? '']
  if (!group) return undefined
  const { tagColor, tagLabel, deliveryLabel } = GROUPS[group]
  // In January, the card that was announced in December is still to come.
  const year = formatDate(addMonths(new Date(), 6), 'yyyy')
  if (!t)
    return {
      tagColor,
      tagLabel,
      deliveryLabel: isInRenewalPeriod ? `${deliveryLabel} ${year}` : deliveryLabel,
    }
  return {
    tagColor,
    tagLabel: t(`frShared:tpCard.statusParams.${group}.label.tag`),
    deliveryLabel: t(`frShared:tpCard.statusParams.${group}.label.delivery`, { nextYear: year }),
  }
}

type DatedCard = Pick<TpCard, 'status' | 'lastStatusUpdate' | 'shippedAt'>

function shipmentDate({ status, lastStatusUpdate, shippedAt }: DatedCard) {
  const group = GROUP_OF[status]
  const text = group === 'cancelled' || group === 'returned' ? shippedAt : lastStatusUpdate
  if (!text) return undefined
  const days = DAYS_TO_DELIVERY[status]
  return days ? addDays(parseDate(text), days) : createDate(text)
}

/** The day that goes with the delivery label, or the empty text. */
export function getTpCardShipmentDate(tpCard: DatedCard, t?: FrT) {
  const shippedAt = shipmentDate(tpCard)
  if (!shippedAt) return ''
  return t ? t('frShared:tpCard.shipmentDate', { shippedAt }) : `le ${formatDate(shippedAt, 'dd/mm/yyyy')}`
}

export function getTpCardAddressToDisplay(
  status: string | undefined,
  companyName: string,
  { street, postalCode, city }: Pick<Address, 'street' | 'postalCode' | 'city'>,
  forcePostalAddress: boolean,
  t?: FrT,
) {
  if (status !== 'resent_to_company' || forcePostalAddress) return `${street}, ${postalCode}, ${city}`
  return t
    ? t('frShared:tpCard.addressToDisplay.company', { companyName })
    : `à votre entreprise (${companyName})`
}

/** The member wants no paper card, but one is already being made. */
export const shouldDisplayTpCardAlreadyOnItsWay = (
  beneficiary?: Pick<Beneficiary, 'hasOptedOutPhysicalTpCardOn' | 'latestTpCard'> | null,
) => Boolean(beneficiary?.hasOptedOutPhysicalTpCardOn) && beneficiary?.latestTpCard?.isBeingProcessed === true

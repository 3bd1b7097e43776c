import type { ContactLensOrder } from '@/api-sdk/fr/contactLensOrders'
import { BaseText, HeadingNext, HStack, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../../typed'
import { AddressSummary } from '../../optics/AddressSummary'
import { useOrderQuestion } from '../../optics/useOrderQuestion'
import { PrescriptionSummary } from '../../optics/prescription/PrescriptionSummary'
import { standingOf } from '../../../../shopping/optics/statusInfo'
import { CoverageDiscountTag } from '../CoverageDiscountTag'
import { ContactLensOrderItems } from './ContactLensOrderItems'
import { EstimatedDelivery } from './EstimatedDelivery'

/** While the order is at one of these steps, its page estimates the delivery. */
const ESTIMATED = ['submitted', 'paid', 'confirmed_by_kivo', 'shipped']

export function ContactLensOrderSummary({ order }: { order: ContactLensOrder }) {
  const t = useT()
  return (
    <VStack gap="$px24">
      <VStack gap="$px12">
        <HeadingNext level="h2" size="sm">
          {t('contactLens:order.summary.orderSectionTitle')}
        </HeadingNext>
        <ContactLensOrderItems order={order} />
        <Amounts order={order} />
      </VStack>
      <PrescriptionSummary prescriptionId={order.prescriptionId} />
      <AddressSummary address={order.address} phone={order.contact?.phone} />
      {ESTIMATED.includes(order.status) && <EstimatedDelivery items={order.items} />}
    </VStack>
  )
}

function Amounts({ order }: { order: ContactLensOrder }) {
  const t = useT()
  const link = useOrderQuestion(order)
  const { status, outOfPocket, totalAmount, coveredAmount } = order
  const amount = formatCentsAmountWithCurrency(outOfPocket)
  const { title } = standingOf(status)
  if (title === 'canceled' || title === 'returned') {
    // Only an order that hasn't been paid can be cancelled here. What the others have cost may be on its way back.
    const mayBePaid = outOfPocket > 0 && status !== 'canceled_by_user'
    return mayBePaid ? (
      <BaseText>{t.rich('contactLens:order.summary.canceled', { link }, { amount })}</BaseText>
    ) : null
  }
  return (
    <VStack gap="$px4">
      <BaseText weight="medium">
        {status === 'unpaid'
          ? t('contactLens:order.summary.pending', { amount })
          : t('contactLens:order.summary.paid', { amount })}
      </BaseText>
      <HStack gap="$px8" sx={{ alignItems: 'center', flexWrap: 'wrap' }}>
        <BaseText size="size14" color="grey700">
          {t('contactLens:order.summary.totalAmount', { amount: formatCentsAmountWithCurrency(totalAmount) })}
        </BaseText>
        {coveredAmount > 0 && <CoverageDiscountTag {...{ coveredAmount, totalAmount }} />}
      </HStack>
    </VStack>
  )
}

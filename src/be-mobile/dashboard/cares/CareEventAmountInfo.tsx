import type { CareEventDetailsRecord } from '@/api-sdk/be/records/careEvent'
import { Alert, ListHeader, Plimsy, Strong } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../typed'

/** What is known of a care that isn't validated yet. */
export function CareEventAmountInfo({ care }: { care: CareEventDetailsRecord }) {
  const t = useT()
  return (
    <>
      <ListHeader title={t('app:careCaseJournal.details.totalPriceTitle')} />
      <Strong size="size18">{formatCentsAmountWithCurrency(care.totalAmountInvoicedInCents)}</Strong>
      <ListHeader title={t('app:careCaseJournal.details.reimbursedByMutualiteTitle')} />
      <Strong size="size18">
        {formatCentsAmountWithCurrency(care.totalAmountCoveredByMutualityInCents)}
      </Strong>
      <Alert
        variant="informative"
        icon={<Plimsy color="indigo" size="size40" />}
        title={t(`app:careCaseJournal.details.${care.status === 'on_hold' ? 'onHold' : 'inProgress'}Banner`)}
        sx={{ marginVertical: '$px16' }}
      />
    </>
  )
}

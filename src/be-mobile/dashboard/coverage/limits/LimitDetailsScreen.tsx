import { capitalize, ListHeader, ListItem } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { careActTitle } from '../../../formats/details/detailLabels'
import { formatNumericDay } from '../../../formats/formats'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../../typed'
import { consumptionOf, limitEmoji, limitName } from './limitLabels'

export default function LimitDetailsScreen({ route }: BeScreen<'LimitDetails'>) {
  const { limit } = route.params
  const { limitType, startDate, endDate, careActConsolidatedInfos: acts } = limit
  const t = useT()
  const consumption = consumptionOf(limit)
  return (
    <ScreenContainer title={capitalize(limitName(limitType, t))} titleEmoji={limitEmoji(limitType)}>
      {consumption && (
        <ListItem title={t('app:coverage.limits.details.consumptionToDate')} subtitle={consumption.text} />
      )}
      {startDate && endDate ? (
        <ListItem
          title={t('app:coverage.limits.details.timeWindow')}
          subtitle={t('app:coverage.limits.details.timeWindowContent', { startDate, endDate })}
        />
      ) : null}
      {acts.length > 0 && <ListHeader title={t('app:coverage.limits.details.consumption')} />}
      {acts.map((act) => (
        <ListItem
          key={act.id}
          title={[careActTitle(act.careActType, t), formatNumericDay(act.startDate)]
            .filter(Boolean)
            .join(' - ')}
          subtitle={formatCentsAmountWithCurrency(act.amountReimbursedByKivoInCents)}
          decorProps={{ type: 'icon', visual: 'ArrowRightAlt', size: 'size16' }}
        />
      ))}
    </ScreenContainer>
  )
}

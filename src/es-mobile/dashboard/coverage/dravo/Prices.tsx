import { Text } from '@/design-system'
import { useT } from '../../../typed'
import { TableValues } from '../TableValues'
import type { DravoCoverageItem } from './useDravoCoverageContent'

export function Prices({ prices }: Pick<DravoCoverageItem, 'prices'>) {
  const t = useT()
  if (!prices) return null
  if (prices === 'free') return <Text weight="medium">{t('app:free_and_unlimited')}</Text>
  return (
    <TableValues
      columns={[
        { title: t('app:reimbursed'), value: `${prices.coverage}%` },
        { title: t('app:limit'), value: t('app:cost_per_year', { count: prices.limit }) },
      ]}
    />
  )
}

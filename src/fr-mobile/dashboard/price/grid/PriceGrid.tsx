import { Table } from '@/design-system'
import { formatOrdinal } from '@/foundation/money'
import { AmountSource } from '../../../pricing/Cost'
import { getCommonDigits } from '../../../pricing/formatCost'
import { useT } from '../../../typed'
import { DisplayCost } from './DisplayCost'
import { PriceGridCellWithHelp, wideColumn } from './PriceGridCellWithHelp'
import { getPriceGridRows, type PriceGridPricing } from './priceGridPricing'

interface Props {
  pricing: PriceGridPricing
  /** The first child who costs nothing. */
  nthChildrenFree?: number | null
  /** Nobody shares the price: the member pays the whole of it. */
  paysAlone: boolean
}

/** What each kind of person costs a month: the company, the member, and both together. */
export function PriceGrid({ pricing, nthChildrenFree, paysAlone }: Props) {
  const t = useT()
  const rows = getPriceGridRows(pricing)
  const sources = paysAlone
    ? [AmountSource.Total]
    : [AmountSource.Participation, AmountSource.Member, AmountSource.Total]
  const bounds = rows.flatMap(({ cost }) =>
    sources.flatMap((source) => [cost.bounds(source, false), cost.bounds(source, true)]),
  )
  const decimalDigits = getCommonDigits(bounds.flatMap(({ min, max }) => [min, max]))
  return (
    <Table aria-label={t('app:priceGrid.title')} colGap="$px8">
      <Table.Head>
        <Table.Row>
          <Table.Cell sx={wideColumn}>{t('frShared:memberPriceGrid.table.headers.beneficiary')}</Table.Cell>
          {sources.map((source) => (
            <Table.Cell key={source} textAlign="end">
              {t(`app:priceGrid.headers.${paysAlone ? 'member' : source}`)}
            </Table.Cell>
          ))}
        </Table.Row>
      </Table.Head>
      <Table.Body>
        {rows.map(({ name, cost, ...ages }, index) => (
          <Table.Row key={index}>
            <PriceGridCellWithHelp
              cellText={t(`app:priceGrid.rows.${name}`, ages)}
              tooltipLabel={t('app:priceGrid.childrenFree.title')}
              tooltipText={t('app:priceGrid.childrenFree.text', {
                rank: formatOrdinal(nthChildrenFree ?? 0),
              })}
              displayTooltip={name.startsWith('children') && Boolean(nthChildrenFree)}
            />
            {sources.map((source) => (
              <DisplayCost key={source} cost={cost} costAmountSource={source} decimalDigits={decimalDigits} />
            ))}
          </Table.Row>
        ))}
      </Table.Body>
    </Table>
  )
}

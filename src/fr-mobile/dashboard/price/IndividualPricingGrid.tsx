import { StrikeNext, StrongNext, Table, TextNext } from '@/design-system'
import type { BaseAndOptionsCosts } from '../../pricing/BaseAndOptionsCosts'
import type { Cost } from '../../pricing/Cost'
import { formatCost, getCommonDigits } from '../../pricing/formatCost'
import { useT } from '../../typed'

type Digits = ReturnType<typeof getCommonDigits>

function digitsOf({ beneficiaries }: BaseAndOptionsCosts) {
  const costs = beneficiaries.flatMap(({ base, activeOption }) =>
    activeOption ? [base, activeOption] : [base],
  )
  const bounds = costs.flatMap((cost) => [cost.bounds('member', true), cost.bounds('member', false)])
  return getCommonDigits(bounds.flatMap(({ min, max }) => [min, max]))
}

/** What each person costs on an individual contract, and all of them together. */
export function IndividualPricingGrid({ baseAndOptionsCost }: { baseAndOptionsCost: BaseAndOptionsCosts }) {
  const t = useT()
  const { beneficiaries, totalCost } = baseAndOptionsCost
  const hasOption = baseAndOptionsCost.primaryOption() !== undefined
  const decimalDigits = digitsOf(baseAndOptionsCost)
  return (
    <Table noOuterBorder>
      <Table.Head>
        <Table.Row>
          <Table.Cell>{t('frShared:memberPriceGrid.table.headers.beneficiary')}</Table.Cell>
          <Table.Cell textAlign="end">{t('frShared:memberPriceGrid.table.headers.base')}</Table.Cell>
          {hasOption && (
            <>
              <Table.Cell textAlign="end">{t('frShared:memberPriceGrid.table.headers.option')}</Table.Cell>
              <Table.Cell textAlign="end">{t('frShared:memberPriceGrid.table.headers.total')}</Table.Cell>
            </>
          )}
        </Table.Row>
      </Table.Head>
      <Table.Body>
        {beneficiaries.map((person, index) => (
          <Table.Row key={index}>
            <Table.Cell head>{person.base.extraInfo.fullName}</Table.Cell>
            <AmountWithDiscount cost={person.base} decimalDigits={decimalDigits} />
            {hasOption && (
              <>
                <AmountWithDiscount cost={person.activeOption} decimalDigits={decimalDigits} />
                <Table.Cell textAlign="end">{formatCost(person.totalCost, { decimalDigits })}</Table.Cell>
              </>
            )}
          </Table.Row>
        ))}
        <Table.Row>
          <Table.Cell head>Total</Table.Cell>
          {hasOption && (
            <>
              <Table.Cell />
              <Table.Cell />
            </>
          )}
          <Table.Cell textAlign="end">
            <StrongNext>{formatCost(totalCost, { decimalDigits })}</StrongNext>
          </Table.Cell>
        </Table.Row>
      </Table.Body>
    </Table>
  )
}

function AmountWithDiscount({ cost, decimalDigits }: { cost?: Cost; decimalDigits: Digits }) {
  const t = useT()
  const before = formatCost(cost, { discounted: false, decimalDigits })
  const price = formatCost(cost, { decimalDigits })
  return (
    <Table.Cell textAlign="end">
      {cost?.hasDiscount() ? (
        // A struck price would be read like any other.
        <TextNext
          role="img"
          aria-label={t('shop:common.reducedPrice', { price, usualPrice: before })}
          align="right"
        >
          <StrikeNext>{before}</StrikeNext> <TextNext color="$green700">{price}</TextNext>
        </TextNext>
      ) : (
        before
      )}
    </Table.Cell>
  )
}

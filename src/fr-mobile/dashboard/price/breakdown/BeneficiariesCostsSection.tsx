import { Fragment } from 'react'
import { Divider, HStack, Icon, TextNext, TooltipNext } from '@/design-system'
import { formatCentsAmountWithCurrency, formatPercentage } from '@/foundation/money'
import { AmountSource, type Cost } from '../../../pricing/Cost'
import { formatCost, getCommonDigits } from '../../../pricing/formatCost'
import { useT } from '../../../typed'
import type { BeneficiariesCosts } from './simulatedCostsToCostBreakdown'

const TEXTS = 'frShared:costs.memberDisplay.costBreakdown.common'

const boundsOf = (cost: Cost) => cost.bounds(AmountSource.Member, true)

interface Props extends BeneficiariesCosts {
  /** Whoever is being added stands last, in blue. */
  newBeneficiary?: Cost
}

/** One line for each person, or one for the whole family where it has one price. */
export function BeneficiariesCostsSection(props: Props) {
  const { primary, partner, childrenPricing, family, newBeneficiary } = props
  const t = useT()
  const relatives =
    family && !family.isFreeAfterDiscount()
      ? [{ label: t(`${TEXTS}.labels.family`), cost: family }]
      : [
          ...(partner ? [{ label: t(`${TEXTS}.labels.partner`), cost: partner }] : []),
          ...childrenPricing.map(({ cost, ...ages }) => {
            const kind = ages.minAgeIncluded ? 'childrenWithAgeRange' : 'childrenWithoutUpperLimit'
            return { label: t(`${TEXTS}.labels.${kind}`, ages), cost }
          }),
        ]
  const lines = [
    ...(primary ? [{ label: t(`${TEXTS}.labels.you`), cost: primary }] : []),
    ...relatives,
    ...(newBeneficiary ? [{ label: t(`${TEXTS}.labels.newBeneficiary`), cost: newBeneficiary }] : []),
  ]
  const colorOf = (cost: Cost) => (cost === newBeneficiary ? '$blue900' : '$grey800')
  const decimalDigits = getCommonDigits(
    lines.map(({ cost }) => boundsOf(cost)).flatMap(({ min, max }) => [min, max]),
  )
  return lines.map(({ label, cost }, index) => (
    <Fragment key={index}>
      <HStack gap="$px8" sx={{ alignItems: 'center' }}>
        <TextNext weight="medium" color={colorOf(cost)} sx={{ flex: 1 }}>
          {label}
        </TextNext>
        <TextNext color={colorOf(cost)} align="right" sx={{ fontVariant: ['tabular-nums'] }}>
          {formatCost(cost, { decimalDigits })}
        </TextNext>
        {cost === primary && cost.salaryRate ? <SalaryRate cost={cost} rate={cost.salaryRate} /> : null}
      </HStack>
      <Divider />
    </Fragment>
  ))
}

/** Explains a price that has two ends. */
function SalaryRate({ cost, rate }: { cost: Cost; rate: number }) {
  const t = useT()
  const { min, max } = boundsOf(cost)
  const money = (cents: number) => formatCentsAmountWithCurrency(cents, null, { currency: cost.currency })
  const share = t(`${TEXTS}.salaryRateTooltipText1`, {
    salaryRate: formatPercentage(rate / 100),
    rangedCostMin: money(min),
    rangedCostMax: money(max),
  })
  return (
    <TooltipNext label={`${share} ${t(`${TEXTS}.salaryRateTooltipText2`)}`}>
      <Icon visual="RoundedInfoLine" size="size20" color="grey700" />
    </TooltipNext>
  )
}

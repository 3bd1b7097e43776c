import type { PolicyOptionContract } from '@/api-sdk/fr/records/policy'
import { ListItem } from '@/design-system'
import { createDate } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { isPrimary } from '../../policy/enrollment'
import { isOptionFlowEnabled } from '../../policy/policyOptions'
import { getHouseholdOptionPrice } from '../../pricing/household/optionPrices'
import { useOpen, useT } from '../../typed'
import type { Cover } from './useCover'

interface Props {
  cover: Cover
  /** What the household pays for its option, in cents. Nothing for one that hasn't begun. */
  optionCost: number
}

function getPeriod({ startDate, endDate }: PolicyOptionContract) {
  if (endDate) return { period: 'until', day: endDate } as const
  return createDate(startDate) > createDate()
    ? ({ period: 'from', day: startDate } as const)
    : ({ period: 'now' } as const)
}

/** The household's option, or the way to one. Only the policy's holder can change it. */
export function OptionRow({ cover: { member, policy, family, options }, optionCost }: Props) {
  const t = useT()
  // By its name: the flow may still be open at a later step.
  const open = useOpen()('SubscribeOptionIntroduction')
  const decorProps = { type: 'icon', visual: 'HeartAdd', size: 'size32' } as const
  const listPrice = (optionNumber: number) => getHouseholdOptionPrice(family, options, optionNumber)

  const held = options.hasOption && options.policyOptionContract
  if (held) {
    const { period, day } = getPeriod(held)
    const amount = formatCentsAmountWithCurrency(optionCost || listPrice(held.optionNumber))
    return (
      <ListItem
        decorProps={decorProps}
        title={t('app:coverRows.option.title', { optionNumber: held.optionNumber })}
        subtitle={t(`app:coverRows.option.${period}`, { amount, day })}
        onPress={isPrimary(member) ? open : undefined}
      />
    )
  }
  if (!open || !options.contract.options.length || !isOptionFlowEnabled(member, policy, options)) return null
  return (
    <ListItem
      decorProps={decorProps}
      title={t('app:coverRows.addOption.title')}
      subtitle={t('app:coverRows.addOption.subtitle', {
        amount: formatCentsAmountWithCurrency(listPrice(1)),
      })}
      onPress={open}
    />
  )
}

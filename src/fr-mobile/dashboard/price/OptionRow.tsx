import type { Id } from '@/api-sdk/core'
import { usePolicyOptionSettingsQuery } from '@/api-sdk/fr/insurance/policies'
import type { PolicyOptionContract } from '@/api-sdk/fr/records/policy'
import { ListItem } from '@/design-system'
import { hasStarted } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useToday } from '@/foundation/today'
import { usePolling } from '@/foundation/usePolling'
import { OPTION_WAIT, useIsOptionAwaited } from '../../policy/awaitedOption'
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

function getPeriod({ startDate, endDate }: PolicyOptionContract, today: string) {
  if (endDate) return { period: 'until', day: endDate } as const
  return hasStarted(startDate, today)
    ? ({ period: 'now' } as const)
    : ({ period: 'from', day: startDate } as const)
}

const decorProps = { type: 'icon', visual: 'HeartAdd', size: 'size32' } as const

/** The household's option, or the way to one. Only the policy's holder can change it. */
export function OptionRow({ cover: { member, policy, family, options }, optionCost }: Props) {
  const t = useT()
  const today = useToday()
  const isAwaited = useIsOptionAwaited(policy.id, options.hasOption)
  // By its name: the flow may still be open at a later step.
  const open = useOpen()('SubscribeOptionIntroduction')
  const listPrice = (optionNumber: number) => getHouseholdOptionPrice(family, options, optionNumber)

  const held = options.hasOption && options.policyOptionContract
  if (held) {
    const { period, day } = getPeriod(held, today)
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
  if (isAwaited) return <AwaitedOption policyId={policy.id} />
  if (!options.contract.options.length || !isOptionFlowEnabled(member, policy, options, false, today))
    return null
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

/** For whoever has signed and left before the server had heard of it. */
function AwaitedOption({ policyId }: { policyId: Id }) {
  const t = useT()
  usePolling(usePolicyOptionSettingsQuery(policyId), { ...OPTION_WAIT, enabled: true })
  return (
    <ListItem
      decorProps={decorProps}
      title={t('app:coverRows.awaitedOption.title')}
      subtitle={t('app:coverRows.awaitedOption.subtitle')}
    />
  )
}

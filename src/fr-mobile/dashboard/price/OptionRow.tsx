import type { Id } from '@/api-sdk/core'
import { usePolicyOptionSettingsQuery } from '@/api-sdk/fr/insurance/policies'
import { ListItem } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useToday } from '@/foundation/today'
import { usePolling } from '@/foundation/usePolling'
import { OPTION_WAIT, useIsOptionAwaited } from '../../policy/awaitedOption'
import { isPrimary } from '../../policy/enrollment'
import {
  getFirstDayOfOffer,
  getHeldOption,
  getOptionNews,
  getOptionStart,
  isOptionFlowEnabled,
} from '../../policy/policyOptions'
import { getHouseholdOptionPrice } from '../../pricing/household/optionPrices'
import { getPricedPeople } from '../../pricing/pricingDate'
import { useOpen, useT } from '../../typed'
import type { Cover } from './useCover'

const PERIODS = {
  starts: 'from',
  neverStarts: 'never',
  ends: 'until',
  endsWithCover: 'until',
  upgrades: 'upgrades',
} as const

const decorProps = { type: 'icon', visual: 'HeartAdd', size: 'size32' } as const

/** The household's option, or the way to one. Only the policy's holder can change it. */
export function OptionRow({ cover: { member, policy, payers, family, options } }: { cover: Cover }) {
  const t = useT()
  const today = useToday()
  const isAwaited = useIsOptionAwaited(policy.id, options.hasOption)
  // By its name: the flow may still be open at a later step.
  const open = useOpen()('SubscribeOptionIntroduction')
  /** Undefined where the server doesn't tell it. */
  function priceOf(optionNumber: number, startDate: string) {
    const people = getPricedPeople(family, policy, startDate)
    const price = getHouseholdOptionPrice(people, options, optionNumber)
    return price === undefined ? undefined : formatCentsAmountWithCurrency(price)
  }

  const held = getHeldOption(options)
  if (held) {
    const coming = getOptionNews(held, policy)
    const period = coming ? PERIODS[coming.news] : 'now'
    const { upgrade } = held
    const amount = priceOf(held.optionNumber, held.startDate)
    const nextAmount = upgrade && priceOf(upgrade.optionNumber, upgrade.startDate)
    const isPriced = period === 'never' || (amount && (period !== 'upgrades' || nextAmount))
    return (
      <ListItem
        decorProps={decorProps}
        title={t('app:coverRows.option.title', { optionNumber: held.optionNumber })}
        subtitle={
          payers.option === 'nobody'
            ? t('app:companyCoverageDescription.price.free')
            : isPriced
              ? t(`app:coverRows.option.${period}`, {
                  amount,
                  day: coming?.on,
                  next: upgrade?.optionNumber,
                  nextAmount,
                })
              : undefined
        }
        onPress={isPrimary(member) ? open : undefined}
      />
    )
  }
  if (isAwaited) return <AwaitedOption policyId={policy.id} />
  if (!options.contract.options.length) return null
  if (!isOptionFlowEnabled(member, policy, options, false, today)) {
    const day = isPrimary(member) && getFirstDayOfOffer(policy, options)
    return day ? (
      <ListItem
        decorProps={decorProps}
        title={t('app:coverRows.addOption.title')}
        subtitle={t('app:coverRows.addOption.from', { day })}
      />
    ) : null
  }
  const amount = priceOf(1, getOptionStart(policy, options))
  return (
    <ListItem
      decorProps={decorProps}
      title={t('app:coverRows.addOption.title')}
      subtitle={amount && t('app:coverRows.addOption.subtitle', { amount })}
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

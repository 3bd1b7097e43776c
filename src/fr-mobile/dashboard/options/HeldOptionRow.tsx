import { useCurrentUserId } from '@/api-sdk/core'
import { ListItem } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { getHeldOption } from '../../policy/policyOptions'
import { getHouseholdOptionPrice } from '../../pricing/household/optionPrices'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { getPricedPeople } from '../../pricing/pricingDate'
import { useFrNavigation, useT } from '../../typed'
import type { OptionOffer } from './choices'

interface Props {
  offer: OptionOffer
  optionNumber: number
}

/** What the member's own option costs the household, and the way to its details. */
export function HeldOptionRow({ offer: { policy, settings, payers }, optionNumber }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const household = useNonEndedNorCancelledBeneficiariesQuery(useCurrentUserId()).data
  if (!household) return null
  const priced = getPricedPeople(household, policy, getHeldOption(settings)?.startDate)
  const price = getHouseholdOptionPrice(priced, settings, optionNumber)
  return (
    <ListItem
      decorProps={{ type: 'icon', visual: 'Wallet', size: 'size32' }}
      title={
        price === undefined
          ? t('app:heldOption.title', { optionNumber })
          : t('app:subscribeOptionSummary.monthly', { price: formatCentsAmountWithCurrency(price) })
      }
      subtitle={t(`app:heldOption.${payers.option === 'account' ? 'details' : 'prices'}`)}
      onPress={() => navigation.navigate('SubscribeOptionSummary', { selectedOptionNumber: optionNumber })}
    />
  )
}

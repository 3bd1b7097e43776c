import type { ReactNode } from 'react'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { HStack, Text, VStack } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { formatStringList } from '@/foundation/strings'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { getGivenOptionIsIsoleFamillePricing, getGivenOptionPriceRules } from '../../../policy/policyOptions'
import { getOptionPrices } from '../../../pricing/household/optionPrices'
import { getPricedPeople, getStayingPeople } from '../../../pricing/pricingDate'
import { useT } from '../../../typed'
import type { OptionOffer } from '../choices'
import { getPriceLines } from './priceLines'

export interface SummaryProps {
  navTitle: string
  offer: OptionOffer
  household: Beneficiary[]
  optionNumber: number
}

interface Props extends SummaryProps {
  title: string
  startDate: string
  footer?: ReactNode
  children?: ReactNode
}

/** When an option begins, and what it costs the household a month. */
export function OptionPage({
  navTitle,
  title,
  offer,
  household: everybody,
  optionNumber,
  startDate,
  footer,
  children,
}: Props) {
  const t = useT()
  const family = getStayingPeople(everybody, offer.policy, startDate)
  const household = getPricedPeople(family, offer.policy, startDate)
  const isIsole = getGivenOptionIsIsoleFamillePricing(offer.settings, optionNumber)
  const priceOf = (people: Beneficiary[]) =>
    getOptionPrices(people, getGivenOptionPriceRules(offer.settings, optionNumber), isIsole)
  const prices = priceOf(household)
  const isFree = offer.payers.option === 'nobody'
  const lines = prices && !isFree ? getPriceLines(household, prices, isIsole) : []
  // Whoever joins later raises what the member agrees to here.
  const later = isFree ? [] : family.filter((person) => !household.includes(person))
  const laterDays = [...new Set(later.map(({ startDate: day }) => day))].sort()
  const digits = lines.length > 1 ? prices?.decimalDigits : null
  const format = (cents: number) => formatCentsAmountWithCurrency(cents, digits)

  return (
    <StepPage navTitle={navTitle} title={title} footer={footer}>
      <VStack gap="$px16">
        <VStack gap="$px12" sx={{ padding: '$px16', borderRadius: 16, backgroundColor: 'grey100' }}>
          <Row label={t('app:subscribeOptionSummary.start')} value={formatDay(startDate, 'date')} />
          {lines.length > 1 &&
            lines.map(({ names, price }) => (
              <Row key={names.join()} label={formatStringList(names)} value={format(price)} />
            ))}
          {prices && (
            <Row
              label={t('app:subscribeOptionSummary.total')}
              value={
                isFree
                  ? t('app:companyCoverageDescription.price.free')
                  : t('app:subscribeOptionSummary.monthly', { price: format(prices.totalAmount) })
              }
            />
          )}
          {laterDays.map((day) => {
            const joined = priceOf(getPricedPeople(family, offer.policy, day))
            return (
              joined && (
                <Row
                  key={day}
                  label={t('app:subscribeOptionSummary.laterTotal', { day })}
                  value={t('app:subscribeOptionSummary.monthly', { price: format(joined.totalAmount) })}
                />
              )
            )
          })}
        </VStack>
        {children}
      </VStack>
    </StepPage>
  )
}

function Row({ label, value }: { label: string; value: string }) {
  return (
    <HStack gap="$px8" sx={{ justifyContent: 'space-between', flexWrap: 'wrap' }}>
      <Text color="grey800">{label}</Text>
      <Text weight="medium">{value}</Text>
    </HStack>
  )
}

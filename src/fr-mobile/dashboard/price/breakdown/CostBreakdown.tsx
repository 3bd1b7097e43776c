import { useState } from 'react'
import { HeadingNext, ListNext, TabList, VStack } from '@/design-system'
import { isDefined } from '@/foundation/isDefined'
import { formatCost } from '../../../pricing/formatCost'
import { useT } from '../../../typed'
import { BeneficiariesCostsSection } from './BeneficiariesCostsSection'
import { getBillingSentences } from './billingSentences'
import type {
  CostBillingDetails,
  CostBreakdownData,
  CostBreakdownDetails,
} from './simulatedCostsToCostBreakdown'

const TEXTS = 'frShared:costs.memberDisplay.costBreakdown'

/** One tab for the base, and one for the option if there is one. */
export function CostBreakdown({ costs }: { costs: CostBreakdownData }) {
  const t = useT()
  const [chosen, setChosen] = useState<keyof CostBreakdownData>('base')
  const active = costs[chosen] ? chosen : 'base'
  // The option has gone: should it come back, the member stays where they are.
  if (active !== chosen) setChosen(active)

  const tabs = (['base', 'option'] as const)
    .map((key) => {
      const tab = costs[key]
      return tab && { key, title: t(`${TEXTS}.${key}.title`, { amount: formatCost(tab.totalCost) }) }
    })
    .filter(isDefined)
  return (
    <VStack gap="$px12">
      <TabList
        items={tabs}
        selectedIndex={tabs.findIndex(({ key }) => key === active)}
        onPress={(_, { key }) => setChosen(key)}
        contentContainerStyle={{ paddingHorizontal: 0 }}
      />
      <CostBreakdownTab {...(costs[active] ?? costs.base)} />
    </VStack>
  )
}

function CostBreakdownTab(tab: CostBreakdownDetails) {
  const { beneficiariesCosts, newBeneficiaryCost, totalCost, billingDetails } = tab
  return (
    <>
      <BeneficiariesCostsSection {...beneficiariesCosts} newBeneficiary={newBeneficiaryCost} />
      {billingDetails && !totalCost.isFreeAfterDiscount() && <BillingDetails details={billingDetails} />}
    </>
  )
}

function BillingDetails({ details }: { details: CostBillingDetails }) {
  const t = useT()
  const sentences = getBillingSentences(details)
  if (!sentences.length) return null
  return (
    <VStack gap="$px4">
      <HeadingNext level="h3" size="xs">
        {t(`${TEXTS}.common.billingDetails.title`)}
      </HeadingNext>
      <ListNext>
        {sentences.map((key) => (
          <ListNext.Item key={key}>{t.rich(key)}</ListNext.Item>
        ))}
      </ListNext>
    </VStack>
  )
}

import { useContractCompanyPricingQuery } from '@/api-sdk/fr/insurance/contractPricing'
import { useHealthPricingInputsQuery } from '@/api-sdk/fr/insurance/healthPricing'
import { Box, ParagraphNext, Screen, Spacer } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { findMaxChildAge } from '../../../pricing/beneficiarySpecs'
import { getContractPrices } from '../../../pricing/household/personPrices'
import { useT } from '../../../typed'
import { MissingCover } from '../MissingCover'
import { AddBeneficiaryConditions } from '../simulator/AddBeneficiaryConditions'
import { useCover, type Cover } from '../useCover'
import { DiscountSection } from './DiscountSection'
import { PriceGrid } from './PriceGrid'
import { buildPriceGridPropsPricingFromBeneficiaryPrice, listLocalPrices } from './priceGridPricing'

export default function EmployeePricesInfoModalScreen() {
  const t = useT()
  const cover = useCover()
  return (
    <ScreenContainer
      title={t('app:priceGrid.title')}
      subtitle={t('app:priceGrid.subtitle')}
      navProps={{ leftItem: <Screen.BackButton visual="Close" /> }}
    >
      {cover.data ? <Prices cover={cover.data} /> : <MissingCover {...cover} />}
      <Spacer size="$px24" />
      <AddBeneficiaryConditions />
    </ScreenContainer>
  )
}

function Prices({ cover: { policy, payers, contract, costs, pricedOn: onDate } }: { cover: Cover }) {
  const t = useT()
  const pricing = useContractCompanyPricingQuery({ contractId: contract.id, onDate })
  const inputs = useHealthPricingInputsQuery({ policyId: policy.id }, onDate)
  if (payers.holder === 'nobody')
    return <ParagraphNext>{t('app:companyCoverageDescription.portability')}</ParagraphNext>
  if (!pricing.data || !inputs.data) return <PendingSection queries={[pricing, inputs]} />

  const { base } = pricing.data
  const hasLocalPrices = contract.hasAlsaceMoselle && policy.primaryIsOnAlsaceMoselleRegime
  const rules = getContractPrices(contract, hasLocalPrices)
  // Prices that follow the salary have no rules.
  const isLocal = rules && hasLocalPrices && base.primary.isFixedAmount
  return (
    <Box>
      <PriceGrid
        pricing={buildPriceGridPropsPricingFromBeneficiaryPrice({
          ...(isLocal ? listLocalPrices(rules, pricing.data) : base),
          maxChildAge: findMaxChildAge(inputs.data),
        })}
        nthChildrenFree={rules?.nthChildrenFree}
        paysAlone={!payers.isShared}
      />
      <DiscountSection discounts={costs.primaryDiscounts(onDate)} day={onDate} />
    </Box>
  )
}

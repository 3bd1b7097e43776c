import { screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useSimulateHealthCostsQuery } from '@/api-sdk/fr/insurance/healthPricing'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { BeneficiarySpecFactory } from '../../../pricing/beneficiarySpecs'
import { priceBreakdown } from './feature'
import { SimulatedCost } from './TotalCostContainer'

const local = withLocalServer()

test('what a new partner adds to the price stands apart from what the member pays already', async () => {
  function Addition() {
    const policyId = useUserPolicyQuery(101).data?.id
    const { data, refetch } = useSimulateHealthCostsQuery({
      costsSource: { policyId },
      beneficiaries: [BeneficiarySpecFactory.buildBeneficiarySpec(36, 'partner')],
      includeBeneficiaries: true,
    })
    return data ? (
      <SimulatedCost policyId={policyId} simulation={data} displayMode="addBeneficiary" onRetry={refetch} />
    ) : null
  }
  await local.signIn(101)
  const [first] = testApp().features
  await renderApp(
    testApp([], { features: [first!, { routes: { Dashboard: screenOf(Addition) } }, priceBreakdown] }),
  )

  expect(await screen.findByText('The person you’re adding')).toBeOnTheScreen()
  expect(screen.getByText('€54.00')).toBeOnTheScreen()
  const [firstHeading] = screen.getAllByRole('heading')
  expect(firstHeading).toHaveTextContent('Adding this family member will cost you €63 a month.')
})

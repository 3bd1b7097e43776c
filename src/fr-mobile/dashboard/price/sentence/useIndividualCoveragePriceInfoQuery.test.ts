import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { usePolicyContractQuery, useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useIndividualCoveragePriceInfoQuery } from './useIndividualCoveragePriceInfoQuery'

const server = withLocalServer()

test('a partner for whom the contract names no price pays by age, and not nothing', async () => {
  function usePrice() {
    const family = useBeneficiariesQuery(161).data
    const policy = useUserPolicyQuery(161).data
    const contract = usePolicyContractQuery(policy?.id).data
    return useIndividualCoveragePriceInfoQuery(family, contract, policy).data
  }
  const { result } = renderApiHook(server, usePrice, { as: 161 })
  await waitFor(() =>
    expect(result.current).toMatchObject({
      costBreakdown: { totalCost: 15_800 },
      perBeneficiary: [{ individualCost: 7900 }, { individualCost: 7900 }],
    }),
  )
})

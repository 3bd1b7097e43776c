import { useContractCompanyPricingQuery } from '@/api-sdk/fr/insurance/contractPricing'
import { ParagraphNext, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { isPrimary } from '../../../policy/enrollment'
import { isPolicyWithOption } from '../../../policy/policyOptions'
import { useT } from '../../../typed'
import type { Cover } from '../useCover'
import { getPayerSentence } from './payerSentence'
import { ParticipationTable } from './ParticipationTable'

/** What an employee's company pays, and what the rest is taken from. A relative has no part in either. */
export function EmployeeParticipationDescription({ cover }: { cover: Cover }) {
  const t = useT()
  const { member, policy, contract, payers, family, options, isBaseFree, pricedOn } = cover
  const pricing = useContractCompanyPricingQuery({ contractId: contract.id, onDate: pricedOn })
  if (!isPrimary(member)) return null
  if (!pricing.data) return <PendingSection queries={[pricing]} />

  const company = policy.companyDisplayName
  const sentence = getPayerSentence(payers, {
    hasOption: isPolicyWithOption(policy, options),
    hasRelatives: family.length > 1,
  })
  return (
    <VStack gap="$px12">
      {payers.isShared ? (
        <ParticipationTable companyDisplayName={company} companyPricing={pricing.data} />
      ) : (
        <ParagraphNext align="left">
          {t.rich(
            'app:employeeParticipationDescription.unpaidLeaveCompanyParticipationSentence',
            {},
            { company },
          )}
        </ParagraphNext>
      )}
      {sentence && !isBaseFree && <ParagraphNext>{t(sentence)}</ParagraphNext>}
    </VStack>
  )
}

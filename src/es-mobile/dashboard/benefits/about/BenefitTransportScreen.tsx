import { BenefitBalance } from '../balance/BenefitBalance'
import { BenefitPage } from './BenefitPage'
import { BenefitUsageInformation } from './BenefitUsageInformation'

export default function BenefitTransportScreen() {
  return (
    <BenefitPage benefitType="transport">
      <BenefitBalance benefitType="transport" />
      <BenefitUsageInformation benefitType="transport" />
    </BenefitPage>
  )
}

import { BenefitBalance } from '../balance/BenefitBalance'
import { BenefitPage } from './BenefitPage'
import { BenefitUsageInformation } from './BenefitUsageInformation'

export default function BenefitFoodScreen() {
  return (
    <BenefitPage benefitType="food">
      <BenefitBalance benefitType="food" />
      <BenefitUsageInformation benefitType="food" />
    </BenefitPage>
  )
}

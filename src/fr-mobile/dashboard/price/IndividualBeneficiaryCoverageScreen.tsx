import { BeneficiaryCoveragePage } from './BeneficiaryCoveragePage'
import { IndividualCoverageDescription } from './IndividualCoverageDescription'

export default function IndividualBeneficiaryCoverageScreen() {
  return (
    <BeneficiaryCoveragePage texts="app:individualBeneficiaryCoverageScreen">
      <IndividualCoverageDescription />
    </BeneficiaryCoveragePage>
  )
}

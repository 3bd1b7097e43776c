import { BeneficiaryCoveragePage } from './BeneficiaryCoveragePage'
import { CompanyCoverageDescription } from './CompanyCoverageDescription'

export default function EmployeeBeneficiaryCoverageScreen() {
  return (
    <BeneficiaryCoveragePage texts="app:employeeBeneficiaryCoverageScreen">
      <CompanyCoverageDescription />
    </BeneficiaryCoveragePage>
  )
}

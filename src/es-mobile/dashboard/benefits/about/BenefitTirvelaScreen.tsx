import { CoverageMenuWithSearch } from '../../coverage/menu/CoverageMenuWithSearch'
import { ProductPage } from './ProductPage'

export default function BenefitTirvelaScreen() {
  return (
    <ProductPage product="tirvela">
      <CoverageMenuWithSearch />
    </ProductPage>
  )
}

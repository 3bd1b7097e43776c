import { CoverageDravoContent } from '../../coverage/dravo/CoverageDravoContent'
import { ProductPage } from './ProductPage'

export default function BenefitDravoScreen() {
  return (
    <ProductPage product="dravo">
      <CoverageDravoContent />
    </ProductPage>
  )
}

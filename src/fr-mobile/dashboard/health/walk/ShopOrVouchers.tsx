import type { ReactNode } from 'react'
import { Screen } from '@/design-system'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useStores } from '../../../shopping/useStores'
import { ShopExtract } from '../../shop/products/ShopExtract'

/** Who may use the shop spends their berries there, and not on the walk's own vouchers. */
export function ShopOrVouchers({ vouchers }: { vouchers: ReactNode }) {
  const { isEligibilityFetched, isShown } = useStores('wellbeing')
  if (!isEligibilityFetched) return <LoadingRows rows={2} />
  if (!isShown({ type: 'wellbeing' })) return vouchers
  return (
    <Screen.Wrapper unwrap>
      <ShopExtract />
    </Screen.Wrapper>
  )
}

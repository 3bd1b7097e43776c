import type { ReactNode } from 'react'
import { Screen } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useStores } from '../../../shopping/useStores'
import { useT } from '../../../typed'
import { ShopExtract } from '../../shop/products/ShopExtract'

/** Who may use the shop spends their berries there, and not on the walk's own vouchers. */
export function ShopOrVouchers({ vouchers }: { vouchers: ReactNode }) {
  const t = useT()
  const { isEligibilityFetched, hasFailed, refetch, isShown } = useStores('wellbeing')
  if (!isEligibilityFetched) return <LoadingRows rows={2} />
  // In place of the shop, the vouchers would say that there is nothing to exchange.
  if (hasFailed) return <IncompleteNotice message={t('commonMobile:sectionNotLoaded')} onRetry={refetch} />
  if (!isShown({ type: 'wellbeing' })) return vouchers
  return (
    <Screen.Wrapper unwrap>
      <ShopExtract />
    </Screen.Wrapper>
  )
}

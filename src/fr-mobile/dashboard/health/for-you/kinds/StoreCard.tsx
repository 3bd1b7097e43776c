/*
 * Makes cards that each lead to one store of the shop and are drawn only for members who can open
 * it. The store, the picture and the tracking name are fixed when a card is made; the item
 * supplies the rest.
 */
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { StoreType } from '../../../../shopping/stores'
import { useRedirectToShop } from '../../../../shopping/useRedirectToShop'
import { useCanOpenStore } from '../../../../shopping/useStores'
import type { ForYouCardProps } from '../bases/ForYouCardProps'
import { RichCardBase2 } from '../bases/RichCardBase2'
import { images } from '../images/images'

/** Leads to a store of the shop, and shows to whom that store is open. */
function storeCard(storeType: StoreType, picture: keyof typeof images, trackedAs: string) {
  return function StoreCard({ item, shadow }: ForYouCardProps) {
    const redirectToShop = useRedirectToShop()
    const { trackEvent } = useTracking()
    if (!useCanOpenStore(storeType)) return null

    function openStore() {
      trackEvent({ name: 'banner_clicked', properties: { name: trackedAs } })
      redirectToShop({ storeType })
    }
    return <RichCardBase2 item={item} shadow={shadow} backgroundImage={images[picture]} onPress={openStore} />
  }
}

/**
 * Made once, when the module loads. Made during a render, it would be a new component type each
 * time, and React would mount it afresh.
 */
export const ContactLensesCard = storeCard(
  'contactLenses',
  'contact_lenses',
  'for_you_contact_lenses_journey',
)
export const EyewearJourneyCard = storeCard('glasses', 'eyewear_journey', 'for_you_eyewear_journey')

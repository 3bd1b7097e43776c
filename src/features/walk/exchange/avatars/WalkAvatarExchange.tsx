import { useGamificationAvatars } from '@/api-sdk/content/gamification'
import { useGetPointsQuery, useListPurchasesQuery, type StoreItem } from '@/api-sdk/fr/gamification'
import { BaseText, clearToast, Grid } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type WalkNavigate } from '../../typed'
import { useStoreItems } from '../store'
import { avatarsForSale } from './avatarsForSale'
import { WalkAvatarExchangeCard } from './WalkAvatarExchangeCard'

/** The avatars that the member can still buy. */
export function WalkAvatarExchange({ open }: { open: WalkNavigate }) {
  const t = useT()
  const { trackEvent } = useTracking()
  const items = useStoreItems('avatars')
  const datoAvatars = useGamificationAvatars({})
  const purchases = useListPurchasesQuery()
  const points = useGetPointsQuery({ onlyCollected: true })
  // Nothing that is owned may be for sale, and no price affordable by mistake.
  if (!items.data || !datoAvatars.data || !purchases.data || !points.data)
    return <PendingSection queries={[items, datoAvatars, purchases, points]} />

  const offers = avatarsForSale({
    items: items.data,
    datoAvatars: datoAvatars.data,
    purchases: purchases.data,
  })
  if (!offers.length)
    return (
      <BaseText align="center" color="$grey700">
        {t('walkingChallenge:exchangeScreen.sections.avatar.unlockedAll')}
      </BaseText>
    )

  function ask({ id }: StoreItem) {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'walking_challenge_avatar_show', content: id },
    })
    // The word of the last exchange would lie over the sheet's own buttons.
    clearToast()
    open('WalkingChallengeExchangeConfirmationModal', { storeItemId: id })
  }
  const availablePoints = points.data.count
  return (
    <Grid columns={2} gap="$px12">
      {offers.map(({ item, datoAvatar }) => (
        <WalkAvatarExchangeCard
          key={item.id}
          {...{ item, datoAvatar, availablePoints }}
          onPress={() => ask(item)}
        />
      ))}
    </Grid>
  )
}

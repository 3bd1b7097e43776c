import { useListStoresQuery, useSetPlayerMutation } from '@/api-sdk/fr/gamification'
import { BottomSheet, Button, showToast } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type WalkScreen } from '../typed'
import { PendingItem } from './PendingItem'
import { findExchange } from './store'
import { useExchange } from './useExchange'

type Props = WalkScreen<'WalkingChallengeExchangeConfirmationModal'>

/** Berries for an avatar or a good cause. Each opening of the sheet buys once at most. */
export default function WalkingChallengeExchangeConfirmationModalScreen({ route }: Props) {
  const t = useT()
  const close = useCloseScreen()
  const { trackEvent } = useTracking()
  const { guard, isSending } = useSendGuard()
  const stores = useListStoresQuery()
  const exchange = useExchange()
  const { mutateAsync: wear } = useSetPlayerMutation()

  const found = stores.data && findExchange(stores.data, route.params.storeItemId)
  if (!found)
    return (
      <BottomSheet.View closeButton="close">
        <PendingItem queries={[stores]} />
      </BottomSheet.View>
    )

  const { store, item } = found
  const isAvatar = store === 'avatars'
  const texts = isAvatar ? 'exchangeConfirmation' : 'charityConfirmation'
  const berries = t('walkingChallenge:common.berries', { count: item.points })

  function track(answer: 'confirmed' | 'canceled') {
    if (!isAvatar) return
    const name = `walking_challenge_avatar_acquire_${answer}`
    trackEvent({ name: 'button_clicked', properties: { name, content: item.id } })
  }

  async function putOn() {
    try {
      await wear({ characterId: item.code })
      showToast({ variant: 'positive', message: t('walkingChallenge:exchangeConfirmation.done') })
    } catch (error) {
      tellFailure(error, t('walkingChallenge:exchangeConfirmation.notWorn'))
    }
  }

  const buy = () =>
    guard(async () => {
      track('confirmed')
      const outcome = await exchange(item, isAvatar)
      close()
      if (outcome === 'failed' || outcome === 'unknown')
        showToast({ variant: 'negative', message: t(`walkingChallenge:exchangeScreen.${outcome}`) })
      else if (isAvatar) await putOn()
      else {
        const said = outcome === 'given' ? 'alreadyDone' : 'done'
        showToast({ variant: 'positive', message: t(`walkingChallenge:charityConfirmation.${said}`) })
      }
      return DONE
    })
  const cancel = () =>
    guard(() => {
      track('canceled')
      close()
      return DONE
    })

  return (
    <BottomSheet.View
      closeButton="close"
      onClose={cancel}
      title={t(`walkingChallenge:${texts}.title`)}
      message={t(`walkingChallenge:${texts}.subtitle`, { berries })}
    >
      <BottomSheet.Actions>
        <Button progress={isSending} onPress={buy}>
          {t(`walkingChallenge:${texts}.yes`, { berries })}
        </Button>
        <Button variant="secondary" disabled={isSending} onPress={cancel}>
          {t(`walkingChallenge:${texts}.no`)}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}

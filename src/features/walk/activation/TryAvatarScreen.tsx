import { useGamificationAvatars } from '@/api-sdk/content/gamification'
import { listedSoFar } from '@/api-sdk/core'
import { useGetPlayerQuery, useSetPlayerMutation } from '@/api-sdk/fr/gamification'
import { BottomSheet, Button, Loader } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useJoining } from '../joining/context'
import { useT } from '../typed'

/** The member chooses an avatar now or later. Until then they wear a free one. */
export default function TryAvatarScreen() {
  const t = useT()
  const { trackEvent } = useTracking()
  const { goOn } = useJoining()
  const player = useGetPlayerQuery()
  const avatars = useGamificationAvatars({})
  const wear = useSetPlayerMutation().mutate

  const putOff = () => {
    trackEvent({ name: 'button_clicked', properties: { name: 'walk_activation_avatar_selection_later' } })
    goOn('WalkActivationTryAvatarModal', 'later')
    const free = listedSoFar(avatars.data).filter(({ points }) => !points)
    const chosen = free[Math.floor(Math.random() * free.length)]
    // Only who surely has none: an avatar of the member's own is never replaced.
    if (chosen && player.data && !player.data.characterId) wear({ characterId: chosen.code })
  }
  return (
    <BottomSheet.View
      closeButton="close"
      title={t('walkingChallenge:activation.tryAvatarModal.title')}
      message={t('walkingChallenge:activation.tryAvatarModal.subtitle')}
    >
      <BottomSheet.Actions>
        {player.isPending || avatars.isPending ? (
          <Loader />
        ) : (
          <>
            <Button onPress={() => goOn('WalkActivationTryAvatarModal')}>
              {t('walkingChallenge:activation.tryAvatarModal.cta')}
            </Button>
            <Button variant="plain" onPress={putOff}>
              {t('walkingChallenge:common.later')}
            </Button>
          </>
        )}
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}

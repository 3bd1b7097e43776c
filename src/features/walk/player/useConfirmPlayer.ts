import { useApiSdk } from '@/api-sdk/core'
import { useGetPlayerQuery, type GamificationPlayer } from '@/api-sdk/fr/gamification'

/** What the server has confirmed shows at once, even if the player can't be loaded again. */
export function useConfirmPlayer() {
  const { queryClient } = useApiSdk()
  return (confirmed: Partial<GamificationPlayer>) =>
    void queryClient.setQueryData<GamificationPlayer>(
      useGetPlayerQuery.getKey(),
      (player) => player && { ...player, ...confirmed },
    )
}

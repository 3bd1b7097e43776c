/*
 * Opens a live connection for each pair of `key` and `host` and passes it through state to
 * `useMedicalConversationPusher`, whose result is returned as it is. Until the connection is made,
 * that hook runs with no client. When either value changes or the screen goes, the effect's
 * cleanup closes the connection.
 */
import { useEffect, useState } from 'react'
import { useMemberGetPusherAuth } from '@/api-sdk/clinic/conversations'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { connectLive, type LiveClient, type LiveService } from '@/platform/liveChannels'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import { useMedicalConversationPusher } from './useMedicalConversationPusher'

const logs = {
  onError: (error) => Logger.warn('Error with the mobile pusher connection', { error }),
  onState: (state) => Logger.info(`Pusher state change to ${state}`),
  onConnected: (socketId) => Logger.info(`Pusher connected to socket ${socketId}`),
} satisfies Partial<LiveService>

/** Keeps an open conversation current. Without the live service the screen goes on, and is only less prompt. */
export function useMedicalConversationPusherForMobile({
  medicalConversationId,
}: {
  medicalConversationId?: string | null
}) {
  const { PUSHER_VIRTUAL_CLINIC_KEY: key, PUSHER_HOST: host } = useConfig()
  // Held in a ref, so that `authorize` calls the newest mutation and a new one is no reason to
  // reconnect.
  const getAuth = useLatest(useMemberGetPusherAuth().mutateAsync)
  const [pusher, setPusher] = useState<LiveClient>()
  const live = useMedicalConversationPusher({ pusher, medicalConversationId })

  useEffect(() => {
    if (!key) return
    const authorize: LiveService['authorize'] = ({ socketId, channelName }) => {
      const subject = `socket ${socketId} and channel ${channelName}`
      Logger.info(`Getting pusher auth for ${subject}`)
      return getAuth.current({ socketId, channelName }).catch((error) => {
        Logger.warn(`Error raised when connecting to ${subject}`, { error })
        // Thrown again, because a caught error would otherwise look to the live client like an
        // authorization that succeeded with nothing.
        throw error
      })
    }
    let isOpen = true
    // The catch keeps `client` from rejecting, so neither `then` below has to handle a failure.
    const client = connectLive({ key, host, authorize, ...logs }).catch(logs.onError)
    void client.then((made) => made && isOpen && setPusher(made))
    return () => {
      // A connection still being made is no longer stored, but the next line disconnects it once
      // it arrives.
      isOpen = false
      void client.then((made) => made?.disconnect())
    }
  }, [key, host, getAuth])

  return live
}

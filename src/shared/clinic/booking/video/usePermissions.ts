import { useEffect, useEffectEvent, useState } from 'react'
import { useIsBehindLock, useIsMounted } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useSendGuard, DONE } from '@/foundation/useSendGuard'
import { appState } from '@/platform/appState'
import { callPermissions, type CallPermission, type PermissionStatus } from '@/platform/callPermissions'
import { device } from '@/platform/device'
import { links } from '@/platform/links'

const check = (permission: CallPermission) =>
  callPermissions
    .check(permission)
    .catch(() => void Logger.warn('Error while checking permission:', { permission }))

async function request(permission: CallPermission): Promise<PermissionStatus> {
  try {
    return await callPermissions.request(permission)
  } catch {
    Logger.warn('Error while requesting permission:', { permission })
    return 'denied'
  }
}

/** The list is read once. What the member allows in the settings counts from their return. */
export function usePermissions({ permissions }: { permissions: CallPermission[] }) {
  const [watched] = useState(permissions)
  const [permissionStatus, setStatuses] = useState<Partial<Record<CallPermission, PermissionStatus>>>({})
  const [isLoading, setIsLoading] = useState(true)

  useEffect(() => {
    async function read(permission: CallPermission) {
      const status = await check(permission)
      // A phone restarts the app when a permission is taken away, and a browser may forget a grant for one visit.
      setStatuses((known) => (known[permission] === 'granted' ? known : { ...known, [permission]: status }))
    }
    const readAll = () => void Promise.all(watched.map(read)).then(() => setIsLoading(false))
    readAll()
    return appState.onReturn(readAll)
  }, [watched])

  async function requestPermission(permission: CallPermission) {
    const status = await request(permission)
    setStatuses((known) => ({ ...known, [permission]: status }))
    return status
  }

  /** For a press: where the system asks no more, it leads to the settings. */
  async function askFor(permission: CallPermission) {
    const status = await requestPermission(permission)
    // iOS never asks twice.
    if (device.os === 'ios' ? status !== 'granted' : status === 'blocked') await links.openSettings()
    return status
  }

  return { permissionStatus, requestPermission, askFor, isLoading }
}

/** Prompts once for what hasn't been refused for good. A call needs the microphone, but not the camera. */
export function useCallPermissions() {
  const { permissionStatus, requestPermission, askFor, isLoading } = usePermissions({
    permissions: ['microphone', 'camera'],
  })
  const isMounted = useIsMounted()
  const isBehindLock = useIsBehindLock()
  const { guard, isDone } = useSendGuard()

  const prompt = useEffectEvent(() =>
    guard(async () => {
      const settle = (permission: CallPermission, status = permissionStatus[permission]) =>
        status === 'granted' || status === 'blocked' ? status : requestPermission(permission)
      if ((await settle('microphone')) !== 'granted' || !isMounted.current) return DONE
      await callPermissions.requestHeadphones().catch(() => {}) // without them, the phone itself is heard
      if (isMounted.current) await settle('camera')
      return DONE
    }),
  )
  useEffect(() => {
    if (!isLoading && !isBehindLock) void prompt()
  }, [isLoading, isBehindLock])

  return {
    isReady: Boolean(isDone),
    mayListen: permissionStatus.microphone === 'granted',
    mayFilm: permissionStatus.camera === 'granted',
    isMicrophoneBlocked: permissionStatus.microphone === 'blocked',
    askForMicrophone: () => askFor('microphone'),
    askForCamera: () => askFor('camera'),
  }
}

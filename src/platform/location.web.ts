import type { DeviceLocation, Position } from './location'

const statuses = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const

const read = (timeout?: number) =>
  new Promise<Position>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, { timeout }),
  )

export const deviceLocation: DeviceLocation = {
  permission: async () => statuses[(await navigator.permissions.query({ name: 'geolocation' })).state],
  // A browser only asks when a position is read. Any failure but a refusal comes after a yes.
  requestPermission: () =>
    read(1000).then(
      () => 'granted',
      ({ code, PERMISSION_DENIED }: GeolocationPositionError) =>
        code === PERMISSION_DENIED ? deviceLocation.permission() : 'granted',
    ),
  async switchOn() {},
  read,
}

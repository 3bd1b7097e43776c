/** "denied" may still be asked for; "blocked" can only be changed in the system's settings. */
export type LocationPermission = 'granted' | 'denied' | 'blocked'

export interface Position {
  coords: { latitude: number; longitude: number }
}

export interface DeviceLocation {
  /** An approximate position counts as granted. */
  permission(): Promise<LocationPermission>
  /** Shows the system's question. */
  requestPermission(): Promise<LocationPermission>
  /** On Android, asks to switch the phone's location on if it is off. Rejects when the member won't. */
  switchOn(): Promise<void>
  /** A fresh position, of ordinary accuracy. It may never come. */
  read(): Promise<Position>
}

const loadKit = () => import('expo-location')

const statusOf = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }) =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked'

export const deviceLocation: DeviceLocation = {
  permission: async () => statusOf(await (await loadKit()).getForegroundPermissionsAsync()),
  requestPermission: async () => statusOf(await (await loadKit()).requestForegroundPermissionsAsync()),
  switchOn: async () => (await loadKit()).enableNetworkProviderAsync(),
  async read() {
    const kit = await loadKit()
    return kit.getCurrentPositionAsync({
      accuracy: kit.Accuracy.Balanced,
      // Or each reading would ask to switch the location on.
      mayShowUserSettingsDialog: false,
    })
  },
}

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
  /** A fresh position, of ordinary accuracy. It may never come. Asks nothing, not even when the phone's location is off. */
  read(): Promise<Position>
}

const loadKit = () => import('expo-location')

const statusOf = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }) =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked'

export const deviceLocation: DeviceLocation = {
  permission: async () => statusOf(await (await loadKit()).getForegroundPermissionsAsync()),
  requestPermission: async () => statusOf(await (await loadKit()).requestForegroundPermissionsAsync()),
  async read() {
    const kit = await loadKit()
    return kit.getCurrentPositionAsync({
      accuracy: kit.Accuracy.Balanced,
      // Android would otherwise open a page above ours that asks to switch the location on, at each reading.
      mayShowUserSettingsDialog: false,
    })
  },
}

import { Camera, type PermissionResponse } from 'expo-camera'
import { PermissionsAndroid, Platform } from 'react-native'

export type CallPermission = 'camera' | 'microphone'
/** "denied" may be asked for again. "blocked" can only be changed in the settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable'

export interface CallPermissions {
  /** Never prompts. */
  check(permission: CallPermission): Promise<PermissionStatus>
  request(permission: CallPermission): Promise<PermissionStatus>
  /** Since Android 12, a call is heard in wireless headphones only if the member agrees. */
  requestHeadphones(): Promise<unknown>
}

const statusOf = ({ granted, canAskAgain }: PermissionResponse): PermissionStatus =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked'

export const callPermissions: CallPermissions = {
  check: (permission) =>
    (permission === 'camera'
      ? Camera.getCameraPermissionsAsync()
      : Camera.getMicrophonePermissionsAsync()
    ).then(statusOf),
  request: (permission) =>
    (permission === 'camera'
      ? Camera.requestCameraPermissionsAsync()
      : Camera.requestMicrophonePermissionsAsync()
    ).then(statusOf),
  requestHeadphones: async () =>
    Platform.OS === 'android' &&
    Platform.Version >= 31 &&
    PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.BLUETOOTH_CONNECT),
}

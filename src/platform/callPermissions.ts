import { Camera, type PermissionResponse } from 'expo-camera'

export type CallPermission = 'camera' | 'microphone'
/** "denied" may be asked for again. "blocked" can only be changed in the settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable'

export interface CallPermissions {
  /** Never prompts. */
  check(permission: CallPermission): Promise<PermissionStatus>
  request(permission: CallPermission): Promise<PermissionStatus>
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
}

import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { getLocales } from 'expo-localization'
import { Platform } from 'react-native'

export interface DeviceFacts {
  /** The phone that the server is told about. */
  os: 'ios' | 'android'
  systemName: string
  systemVersion: string
  manufacturer: string
  model: string
  isEmulator: boolean
  bundleId: string
  appVersion: string
  buildNumber: string
  /** Two letters, such as "fr". */
  language(): string
  /** Two capitals, such as "CA". */
  region(): string | null
}

export const device: DeviceFacts = {
  os: Platform.OS === 'android' ? 'android' : 'ios',
  systemName: Device.osName ?? Platform.OS,
  systemVersion: Device.osVersion ?? '',
  manufacturer: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  isEmulator: !Device.isDevice,
  bundleId: Application.applicationId ?? '',
  appVersion: Application.nativeApplicationVersion ?? '0.0.0',
  buildNumber: Application.nativeBuildVersion ?? '0',
  language: () => getLocales()[0]?.languageCode ?? '',
  region: () => getLocales()[0]?.regionCode ?? null,
}

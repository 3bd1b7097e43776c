import type { Feature } from '../app/feature'

export type CameraPermissionTextKey = keyof typeof import('./texts/fr.json')

/** For screens with a live picture. */
export const cameraPermission: Feature<unknown, CameraPermissionTextKey> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}

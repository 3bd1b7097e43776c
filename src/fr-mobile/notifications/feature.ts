import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  MFAPendingOperation: {
    operationId: string
    description?: string
    type?: string
    /** Known only when the notification came while the app was open. */
    requestedAt?: number
  }
}

export const notifications: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    MFAPendingOperation: {
      load: () => import('./MFAPendingOperationScreen'),
      getId: ({ operationId }) => operationId,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}

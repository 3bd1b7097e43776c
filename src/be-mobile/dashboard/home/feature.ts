import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'

/** From left to right. */
export const HOME_TABS = ['careJournal', 'documentsJournal'] as const
export type HomeTab = (typeof HOME_TABS)[number]

interface Routes {
  /** Without `tab`, the member's choice stays. */
  Home: { tab?: HomeTab } | undefined
  ArchiveReimbursementRequest: { reimbursementRequestId: Id; userId: Id }
}

export const home: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    Home: { load: () => import('./HomeScreen'), in: 'Dashboard' },
    ArchiveReimbursementRequest: {
      load: () => import('./journal/ArchiveReimbursementRequestScreen'),
      as: 'sheet',
    },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}

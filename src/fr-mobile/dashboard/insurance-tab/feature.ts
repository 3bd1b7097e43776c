import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../links/memberLink'
import type { InsuranceTabSubTab } from './segment'

interface Routes {
  InsuranceTab: { subTab?: InsuranceTabSubTab; highlightDocumentGroupId?: number } | undefined
}

const subTabLink = (name: string, path: string, subTab: InsuranceTabSubTab) =>
  memberLink(name, path, { name: 'InsuranceTab', params: { subTab } })

export const insuranceTab: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    InsuranceTab: { load: () => import('./InsuranceTabScreen'), in: 'Dashboard', aliases: ['CarnetTab'] },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    subTabLink('insuranceCareEventsSubTabLink', '/insurance/care-events', 'careEvents'),
    subTabLink('insuranceDocumentsSubTabLink', '/insurance/documents', 'documents'),
    subTabLink('insuranceWireTransfersSubTabLink', '/insurance/wire-transfers', 'wireTransfers'),
    subTabLink('insurancePrevoyanceSubTabLink', '/insurance/prevoyance', 'prevoyance'),
  ],
}

import { ExemptionType } from '@/api-sdk/fr/enums/policies'

/** The names under which an exemption's texts stand: why a proof is asked for, and which documents are one. */
const TEXTS = {
  [ExemptionType.AlreadyCoveredPartner]: {
    description: 'alreadyCoveredPartner',
    documents: 'alreadyCoveredPartner',
  },
  [ExemptionType.AlreadyCoveredIndiv]: {
    description: 'alreadyCoveredIndividual',
    documents: 'alreadyCoveredIndividual',
  },
  [ExemptionType.AlreadyCoveredStateAgent]: {
    description: 'alreadyCoveredStateAgent',
    documents: 'alreadyCoveredStateAgent',
  },
  [ExemptionType.AlreadyCoveredRegimeLocal]: {
    description: 'alreadyCoveredLocalRegime',
    documents: 'alreadyCoveredLocalRegime',
  },
  [ExemptionType.AcsOrCmu]: { description: 'acsOrCmu', documents: 'acsOrCmu' },
  [ExemptionType.CddAlreadyCovered]: { description: 'cddAlreadyCovered', documents: 'cddAlreadyCovered' },
  [ExemptionType.Madelin]: { description: 'default', documents: 'madelin' },
  [ExemptionType.AlreadyCoveredOtherEmployer]: {
    description: 'default',
    documents: 'alreadyCoveredEmployer',
  },
} as const satisfies Record<ExemptionType, object>

const UNKNOWN = { description: 'default', documents: undefined } as const

/** The server may have no type, or a newer one: then no documents are listed. */
export const getProofTexts = (type: ExemptionType | null) => (type ? (TEXTS[type] ?? UNKNOWN) : UNKNOWN)

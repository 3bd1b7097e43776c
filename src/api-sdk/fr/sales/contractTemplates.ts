// The documents that come with an offer, as sales pages name them.

export const HealthTemplateType = {
  /** General conditions. */
  Cg: 'cg',
  /** Particular conditions. */
  Cp: 'cp',
  /** The employer's unilateral decision, which sets the cover up. */
  Due: 'due',
  /** Its revocation. */
  DueDenonciation: 'due-denonciation',
  /** Of the supplementary cover. */
  CpSurco: 'cp-surco',
  /** The insurance product information document. */
  Ipid: 'ipid',
  CpOptions: 'cp-options',
  CpSurcoOptional: 'cp-surco-optional',
  CpSurcoOptional2: 'cp-surco-optional-2',
  Notice: 'notice',
} as const
export type HealthTemplateType = (typeof HealthTemplateType)[keyof typeof HealthTemplateType]

export const PrevoyanceTemplateType = {
  Cg: 'cg-prevoyance',
  Cp: 'cp-prevoyance',
  Due: 'due-prevoyance',
  DueDenonciation: 'due-prevoyance-denonciation',
  IpidPrevoyance: 'ipid-prevoyance',
} as const
export type PrevoyanceTemplateType = (typeof PrevoyanceTemplateType)[keyof typeof PrevoyanceTemplateType]

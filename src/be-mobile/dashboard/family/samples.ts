import { sampleRoutes } from '@test/routes/samples'
import { family } from './feature'

export const samples = sampleRoutes(family, {
  AddFlexbenDependentHome: { category: 'adult', coverageModuleName: 'base' },
  PremiumIncreaseNotice: { dependentUserIds: [2103, 2104] },
  ConfirmDependentRemoval: { dependentUserId: 2103 },
})

import { sampleRoutes } from '@test/routes/samples'
import { options } from './feature'
import { IbanAction } from './steps'

const step = { selectedOptionNumber: 1, action: IbanAction.Add, startDate: '2030-01-01' }

export const samples = sampleRoutes(
  options,
  {
    SubscribeOptionSummary: { selectedOptionNumber: 1 },
    SubscribeOptionIban: step,
    SubscribeOptionSign: step,
    SubscribeOptionWaitingHellosign: step,
    SubscribeOptionCompareCoverage: { bundleVersion: '12' },
  },
  { member: 140 },
)

import { query, url } from '../core/endpoints'
import { QueryKeyTag } from './keys'
import { journalSevereIllnessShape, type JournalSevereIllness } from './records/severeIllness'

export const useUserSevereIllnessesQuery = query(() => ({
  key: [QueryKeyTag.ProfileApi, 'useUserSevereIllnessesQuery'],
  get: url<JournalSevereIllness[]>`/severe_illnesses`,
  shape: [journalSevereIllnessShape],
}))

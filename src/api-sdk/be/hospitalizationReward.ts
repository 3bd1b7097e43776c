// Members' web pages tell what a stay in hospital pays out. No app calls it.
import { query, url } from '../core'

export const useGetRewardBenefitForCareTypeQuery = query((careType: string) => ({
  key: ['useGetRewardBenefitForCareTypeQuery', careType],
  get: url`/rewards/hospitalization_reward_amounts/${careType}`,
}))

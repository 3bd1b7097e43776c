import { useNavigationState } from '@react-navigation/native'
import type { CoverageParams } from './feature'

/** Whether the coverage table was opened from a flow that the member mustn't be led out of. */
export const useNoFeatureRedirection = () =>
  useNavigationState(({ routes }) =>
    routes.some(({ name, params }) => {
      const { noFeatureRedirection, onboarding } = (params ?? {}) as CoverageParams
      return noFeatureRedirection || (name === 'Coverage' && onboarding)
    }),
  )

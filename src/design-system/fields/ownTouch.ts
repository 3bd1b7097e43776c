import type { ViewProps } from 'react-native'

/** For a wheel in a sheet, which would otherwise follow the finger that turns it. */
export const ownTouch: Pick<ViewProps, 'onStartShouldSetResponder' | 'onResponderTerminationRequest'> = {
  onStartShouldSetResponder: () => true,
  onResponderTerminationRequest: () => false,
}

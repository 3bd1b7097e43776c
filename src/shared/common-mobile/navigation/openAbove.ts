import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native'

/**
 * Opens a page above a flow that must stay as it is. The page's own stack may already lie open below the flow, and
 * going back to that one would close the flow with all its answers.
 */
export const openAbove = (
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>,
  name: string,
  params?: object,
) => navigation.dispatch(CommonActions.navigate(name, params, { pop: false }))

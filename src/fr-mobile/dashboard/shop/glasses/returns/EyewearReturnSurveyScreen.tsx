import type { FrScreen } from '../../../../typed'
import { ReturnSurvey } from './ReturnSurvey'

export default function EyewearReturnSurveyScreen({ route }: FrScreen<'EyewearReturnSurvey'>) {
  return <ReturnSurvey orderId={route.params.orderId} asksAfterwards />
}

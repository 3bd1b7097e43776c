import type { FrScreen } from '../../../typed'
import { CareEventsSection } from './CareEventsSection'

export default function CareEventsSectionV2Screen({ route }: FrScreen<'CareEventsSectionV2'>) {
  return <CareEventsSection content={route.params?.slug ?? ''} />
}

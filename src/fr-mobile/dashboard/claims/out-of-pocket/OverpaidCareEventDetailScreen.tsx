import type { FrScreen } from '../../../typed'
import { useOpen } from '../../../useOpen'
import { SharedCareEventDetail } from '../detail/SharedCareEventDetail'

export default function OverpaidCareEventDetailScreen({ route }: FrScreen<'OverpaidCareEventDetail'>) {
  const { careEvent, beneficiaryFirstName } = route.params
  const open = useOpen()
  return <SharedCareEventDetail careEventId={careEvent.id} {...{ beneficiaryFirstName, open }} />
}

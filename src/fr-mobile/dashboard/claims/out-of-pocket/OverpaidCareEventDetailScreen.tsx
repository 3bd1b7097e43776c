import { useOpen, type FrScreen } from '../../../typed'
import { SharedCareEventDetail } from '../detail/SharedCareEventDetail'

export default function OverpaidCareEventDetailScreen({ route }: FrScreen<'OverpaidCareEventDetail'>) {
  const { careEvent, beneficiaryFirstName } = route.params
  const open = useOpen()
  return <SharedCareEventDetail careEventId={careEvent.id} {...{ beneficiaryFirstName, open }} />
}

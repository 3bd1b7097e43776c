import { Screen } from '@/design-system'
import { StayHere } from '../../navigation/StayHere'
import { useAskToDelete } from '../sending/useAskToDelete'
import { useT } from './typed'

interface Props {
  /** Of the pages that are nowhere else. */
  count: number
  /** Back leads elsewhere than to the page below, so the phone's own Back has to come here as well. */
  isOwnWay?: boolean
  onBack(): void
}

/** One photo is soon taken again. Several are work, so Back asks first. */
export function PagesBackButton({ count, isOwnWay, onBack }: Props) {
  const t = useT()
  const askToDelete = useAskToDelete()
  const goBack = () =>
    count > 1 ? askToDelete(t('commonMobile:documentPicker.unsentPages', { count }), onBack) : onBack()
  return (
    <>
      {(isOwnWay || count > 1) && <StayHere onBack={goBack} />}
      <Screen.BackButton onPress={goBack} />
    </>
  )
}

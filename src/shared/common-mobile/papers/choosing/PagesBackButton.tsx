import { Screen } from '@/design-system'
import { StayHere } from '../../navigation/StayHere'
import { useAskToDelete } from '../sending/useAskToDelete'

interface Props {
  /** Of the pages that are nowhere else. */
  count: number
  /** What the member knows the pages by. */
  title?: string
  onBack(): void
}

/** One photo is soon taken again. Several are work, so Back asks first. */
export function PagesBackButton({ count, title, onBack }: Props) {
  const askToDelete = useAskToDelete()
  const ask = () => askToDelete(title, onBack)

  return count > 1 ? (
    <>
      <StayHere onBack={ask} />
      <Screen.BackButton onPress={ask} />
    </>
  ) : (
    <Screen.BackButton onPress={onBack} />
  )
}
